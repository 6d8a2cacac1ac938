/*
 * Runs the game's frame inside a window of the gallery, fed by a made-up account. OPEN puts that
 * account into the store and then shows the window. From there the buttons change the account, the
 * current screen or the open modal through the store and openModal, and hand nothing to the header
 * or menu directly. The later account figures are worked out from the first account, so they have
 * to be changed together with it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  type AccountRecord,
  createStyles,
  dispatch,
  NOTHING_SCHEDULED,
  openModal,
  setUserAccountData,
  updateScreen,
  updateUserAccountItems,
} from '../../core';
import { BottomMenu, CollectAnimation, flyRewards, Header, ModalSystem, ModalTable } from '../../frame';
import { modals } from '../../modals';
import type { Reward } from '../../protocol';
import { Button, SystemWindow, withCollectTriggerLayout } from '../../ui';

/**
 * Wrapped once, outside the component. Wrapping during a render would make a new component type
 * each time, and React would mount the button anew.
 */
const CollectButton = withCollectTriggerLayout(Button);

/**
 * The starting point for the buttons below: they copy its energyData, and the sums in collect and
 * reachLevels begin from its 1250 hardCurrency and 38 energy.
 */
const account: AccountRecord = {
  hardCurrency: 1250,
  activeTeam: null,
  activeNationalTeam: null,
  academyLevel: 4,
  isAdmin: false,
  friendsInvites: { current: 0, max: 10, energyRewardAmount: 5 },
  hasSpecialSeason: false,
  hasMissions: true,
  giftsOnPurchasesSeasonNumber: 0,
  season: { number: 51, matchday: 4 },
  scheduledNotifications: NOTHING_SCHEDULED,
  shieldsData: { shields: 2, maxShields: 3 },
  levelData: { level: 12, levelSkill: 240, levelMaxSkill: 375, levelUpData: [] },
  energyData: { energy: 38, maxEnergy: 50, nextEnergyIn: 900, refillTime: 3600 },
  skillProtection: { endsIn: 0 },
  dailyRewards: {
    hardCurrency: { amount: 2, collectIn: 3600 },
    calendar: {
      day: 3,
      collectIn: 0,
      rewards: [
        [{ type: 'energy', amount: 5 }],
        [{ type: 'skill', amount: 20 }],
        [
          { type: 'energy', amount: 10 },
          { type: 'hardCurrency', amount: 1 },
        ],
        [{ type: 'skill', amount: 40 }],
        [{ type: 'energy', amount: 20 }],
        [{ type: 'skill', amount: 80 }],
        [
          { type: 'energy', amount: 50 },
          { type: 'hardCurrency', amount: 5 },
          { type: 'skill', amount: 200 },
        ],
      ],
    },
  },
  transferWindow: { status: 'closed', startsIn: 3600, endsIn: 0 },
  userOffers: [{ offerType: 1, currencyType: 'energy', pack: { id: 1 }, expiresIn: 3600 }],
  banners: [],
  activeBooster: null,
};

const WON: Reward[] = [
  { type: 'energy', amount: 5 },
  { type: 'hardCurrency', amount: 20 },
  { type: 'skill', amount: 30 },
  { type: 'shield', amount: 1 },
];

/**
 * One entry for each level gained on the way from 12 to 14. Together they bring 10 energy and 2
 * hardCurrency, which reachLevels has already added to its totals.
 */
const levels = [13, 14].map((level) => ({ level, levelMaxSkill: 400, energyReward: 5, hardCurrencyReward: 1 }));

/** The game's frame over the whole window, with what it can show. */
export function Frame() {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);

  // The account goes in before the window opens, so the frame is not first shown without one. Each
  // opening sends it again.
  const open = () => {
    dispatch(setUserAccountData(account));
    setIsOpen(true);
  };
  const collect = async () => {
    // The totals change only once this has finished; if it fails, they stay as they were.
    await flyRewards(WON);
    // These are totals and not additions: 1250 + 20 makes 1270 and 38 + 5 makes 43, so collecting
    // twice sends the same figures again. The spread carries maxEnergy and the refill times along.
    dispatch(updateUserAccountItems({ hardCurrency: 1270, energyData: { ...account.energyData, energy: 43 } }, 'all'));
  };
  // Only energy is replaced within energyData, so maxEnergy stays 50 and the header gets 2675 of
  // 50, next to six digits of hardCurrency and a three-digit level.
  const growRich = () =>
    dispatch(
      updateUserAccountItems(
        {
          hardCurrency: 128450,
          energyData: { ...account.energyData, energy: 2675 },
          levelData: { level: 214, levelSkill: 4870, levelMaxSkill: 5425, levelUpData: [] },
          shieldsData: { shields: 4, maxShields: 4 },
        },
        'all',
      ),
    );
  // Two levels at once, with their rewards included: 38 + 2 * 5 makes 48 energy and 1250 + 2 * 1
  // makes 1252 hardCurrency. The level here must be the last one in levels.
  const reachLevels = () =>
    dispatch(
      updateUserAccountItems(
        {
          hardCurrency: 1252,
          energyData: { ...account.energyData, energy: 48 },
          levelData: { level: 14, levelSkill: 50, levelMaxSkill: 425, levelUp: true, levelUpData: levels },
        },
        'all',
      ),
    );

  // Later siblings are drawn over earlier ones, so the flying rewards come after the header and
  // menu, and the modals after those. ModalSystem has to stay inside ModalTable, which hands it
  // the modals.
  return (
    <>
      <Button onPress={open}>OPEN</Button>
      <SystemWindow visible={isOpen} onRequestClose={() => setIsOpen(false)}>
        <View style={styles.game}>
          <Header />
          <View style={styles.buttons}>
            <CollectButton onPress={collect}>COLLECT</CollectButton>
            <Button onPress={reachLevels}>LEVEL UP</Button>
            <Button onPress={growRich}>GROW RICH</Button>
            {(['daily-rewards', 'exit-app', 'news'] as const).map((type) => (
              <Button key={type} onPress={() => openModal({ type })}>
                {type}
              </Button>
            ))}
            <Button onPress={() => openModal({ type: 'error', data: { message: 'Network Error. Please try again' } })}>
              ERROR
            </Button>
            <Button onPress={() => dispatch(updateScreen('Shooting'))}>HIDE MENU</Button>
            <Button onPress={() => dispatch(updateScreen('Home'))}>SHOW MENU</Button>
          </View>
          <BottomMenu />
          <CollectAnimation />
          <ModalTable value={modals}>
            <ModalSystem />
          </ModalTable>
        </View>
      </SystemWindow>
    </>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  game: { flex: 1, backgroundColor: 'rgb(27, 34, 58)' },
  buttons: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: vspt(6) },
}));
