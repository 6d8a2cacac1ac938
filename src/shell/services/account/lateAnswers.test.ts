import { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { OUTCOME_TYPES } from '../../../protocol';
import {
  http,
  setBearer,
  shownEnergy,
  shownGold,
  shownLevel,
  toggleFlipButtonEnabled,
  updateUserProfileItems,
} from '../../../core';
import { setUpHttp } from '../../../core/server/httpRules';
import { connectStore } from '../../../core/state';
import { academyTable } from '../../../flip/academy/academyTable';
import { FlipCycle } from '../../../flip/cycle/FlipCycle';
import { collect } from '../../../frame';
import { saveName } from '../../../profile/edit/saveName';
import { buyEnergy } from '../../../shop/api';
import { createStore } from '../../../store';
import { keepAccount } from './keepAccount';

jest.mock('../../../core/telemetry/brontelEvents');

const NAME = 5;
const PACK = 30;
const LEVEL = 40;

/** A server with the balances of one player, which answers with random delays. */
class Server {
  energy = 50;
  gold = 1000;
  skill = 0;
  shields = 0;

  constructor(
    private readonly random: () => number,
    private readonly losses: number,
  ) {}

  private levelData(before = this.skill) {
    const levelOf = (skill: number) => 1 + Math.floor(skill / LEVEL);
    const levels = Array.from({ length: levelOf(this.skill) - levelOf(before) }, (_, index) => ({
      level: levelOf(before) + index + 1,
      levelMaxSkill: LEVEL,
      energyReward: 5,
      hardCurrencyReward: 2,
    }));
    for (const { energyReward, hardCurrencyReward } of levels) {
      this.energy += energyReward;
      this.gold += hardCurrencyReward;
    }
    return {
      level: levelOf(this.skill),
      levelSkill: this.skill % LEVEL,
      levelMaxSkill: LEVEL,
      ...(levels.length && { levelUp: true }),
      levelUpData: levels,
    };
  }

  private energyData() {
    return { energy: this.energy, maxEnergy: 50, nextEnergyIn: 3600, refillTime: 3600 };
  }

  private shieldsData() {
    return { shields: this.shields, maxShields: 3 };
  }

  private play(url = ''): object {
    if (url.startsWith('academy-training')) {
      const before = this.skill;
      this.skill += 15;
      this.energy -= 1;
      const levelData = this.levelData(before);
      const reward = { type: 'skill', amount: 15 };
      const balances = { levelData, energyData: this.energyData(), shieldsData: this.shieldsData() };
      return { success: true, cards: [1, 1, 1], outcome: OUTCOME_TYPES.OUTCOME_3X_SKILL, cost: 1, reward, ...balances };
    }
    if (url === 'shop/buy-energy') {
      this.energy += 150;
      this.gold -= PACK;
      return { success: true, energyData: this.energyData(), hardCurrency: this.gold, userOffers: [] };
    }
    if (url === 'user/details') {
      this.gold -= NAME;
      return { success: true, hardCurrency: this.gold };
    }
    return {
      activeTeam: { id: 1 },
      userData: {},
      alerts: {},
      userEvents: [],
      userNotices: [],
      announcements: [],
      userOffers: [],
      banners: [],
      season: { number: 1, matchday: 1 },
      dailyRewards: { hardCurrency: { amount: 0, collectIn: 9 }, calendar: { day: 1, collectIn: 9, rewards: [] } },
      recommendedAppVersion: { android: 0, ios: 0 },
      academyLevel: 1,
      hardCurrency: this.gold,
      levelData: this.levelData(),
      energyData: this.energyData(),
      shieldsData: this.shieldsData(),
      activeBooster: null,
    };
  }

  readonly answer = async (config: InternalAxiosRequestConfig) => {
    const travel = () => new Promise((resolve) => setTimeout(resolve, this.random() ** 3 * 4000));
    await travel();
    const data = this.play(config.url);
    await travel();
    if (this.random() < this.losses) throw new AxiosError('Network Error', 'ERR_NETWORK', config, {});
    return { data, status: 200, statusText: 'OK', headers: {}, config };
  };
}

/** The same numbers for the same seed. */
const randomOf = (seed: number) => () => {
  seed = (seed * 16807) % 2147483647;
  return seed / 2147483647;
};

afterEach(() => jest.useRealTimers());

test.each(Array.from({ length: 20 }, (_, index) => index + 1))(
  'after late, lost and overtaken answers the balances are those of the server (%i)',
  async (seed) => {
    jest.useFakeTimers();
    const random = randomOf(seed * 7919);
    const server = new Server(random, seed % 2 ? 0 : 0.2);
    const store = createStore();
    connectStore(store);
    http.interceptors.response.clear();
    http.interceptors.request.clear();
    setUpHttp();
    http.defaults.adapter = server.answer;
    setBearer(`player ${seed}`);
    store.dispatch(updateUserProfileItems({ userId: 7, userTeamId: 1 }));
    const account = keepAccount();
    await jest.advanceTimersByTimeAsync(20_000);

    const cycle = new FlipCycle(academyTable(1, jest.fn()), jest.fn());
    cycle.enter();
    /** The player flips in another race, but leaves before the answer comes. */
    const left = new FlipCycle(academyTable(2, jest.fn()), jest.fn());
    const flipAndLeave = () => {
      left.enter();
      void left.flip();
      left.leave();
    };
    const buy = (pack: number) =>
      collect({ name: `pack ${pack}`, request: () => buyEnergy(pack), rewards: [{ type: 'energy', amount: 150 }] });
    const presses = [
      () => cycle.flip(),
      () => cycle.flip(),
      flipAndLeave,
      () => buy(1),
      () => buy(2),
      () => saveName('Ann', jest.fn()),
    ];
    for (let press = 0; press < 25; press++) {
      void presses[Math.floor(random() * presses.length)]?.();
      await jest.advanceTimersByTimeAsync(random() * 1500);
      store.dispatch(toggleFlipButtonEnabled(true));
    }
    await jest.advanceTimersByTimeAsync(60_000);
    account.close();

    const { userAccount } = store.getState();
    const waiting = userAccount.reachedLevels.length;
    expect([userAccount.energyData.energy, userAccount.hardCurrency]).toEqual([server.energy, server.gold]);
    expect([shownEnergy(store.getState()), shownGold(store.getState())]).toEqual([
      server.energy - 5 * waiting,
      server.gold - 2 * waiting,
    ]);
    if (!waiting) expect(shownLevel(store.getState()).levelSkill).toBe(server.skill % LEVEL);
    expect([userAccount.levelData.levelSkill, userAccount.unseenGains]).toEqual([server.skill % LEVEL, []]);
  },
);
