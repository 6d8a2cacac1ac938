/*
 * Shows reward cards for players who stand at different points of the ladder. Each shelf makes its
 * own store and fills it with points, pass and booster before its cards render, then draws each
 * reward twice, without and with passRequired. The training for Home is sent once through the
 * shared dispatch, and not to the shelves' stores.
 */
import { useState } from 'react';
import { Provider } from 'react-redux';
import { dispatch, setActiveBooster, updateUserAccountItems } from '../../core';
import { setHomeScreenDisplayOrder, setHomeScreenTrainings } from '../../home/homeScreen.slice';
import { RewardCard } from '../../mvp/cards/RewardCard';
import { setMvpMvpData } from '../../mvp/mvpModal.slice';
import type { MvpReward } from '../../protocol';
import { createStore } from '../../store';
import { Shelf } from '../Shelf';

/**
 * Both the target of each card and the default points of a player, so a shelf without points of
 * its own has just reached its tier: 100 of 100.
 */
const POINTS = 100;
/**
 * Taken once as the module loads, so the cards share one moment and a new render does not move it.
 */
const now = Date.now();

const REWARDS: readonly MvpReward['reward'][] = [
  { type: 'energy', amount: 1500 },
  { type: 'possession', amount: 50 },
  { type: 'specialGifts' },
  { type: 'boosterSkill', amountPercentage: 50, time: 7200, expiresIn: 0 },
];

interface Standing {
  points?: number;
  hasMvpPass?: boolean;
  hasBooster?: boolean;
}

/** Each shelf belongs to another player. */
const storeOf = ({ points = POINTS, hasMvpPass = false, hasBooster = false }: Standing) => {
  const store = createStore();
  store.dispatch(setMvpMvpData({ mvpRewards: [], mvpPlayerPoints: points }));
  store.dispatch(updateUserAccountItems({ hasMvpPass }));
  // Without a booster the store keeps its initial state.
  if (hasBooster) store.dispatch(setActiveBooster({ type: 'boosterSkill', expiresIn: 7000 }));
  return store;
};

interface CardsProps {
  name: string;
  standing?: Standing;
  /**
   * Spread last over the card's defaults, so what is given here wins for all cards of the shelf.
   */
  tier?: Partial<MvpReward>;
  /**
   * The types must differ within one shelf, since the React keys are made of type and
   * passRequired.
   */
  rewards?: readonly MvpReward['reward'][];
  isPrevious?: boolean;
}

function Cards({ name, standing = {}, tier, rewards = REWARDS, isPrevious }: CardsProps) {
  // Made on the first render and then kept. A new store on each render would drop what the cards
  // had changed; a later change of standing has no effect.
  const [store] = useState(() => storeOf(standing));
  return (
    <Provider store={store}>
      <Shelf name={name}>
        {rewards.flatMap((reward) =>
          [false, true].map((passRequired) => (
            <RewardCard
              key={`${reward.type} ${passRequired}`}
              mvpReward={{ rewardTier: 1, targetPoints: POINTS, collected: false, reward, passRequired, ...tier }}
              updatedAt={now}
              isPrevious={isPrevious}
            />
          )),
        )}
      </Shelf>
    </Provider>
  );
}

/**
 * Here the booster belongs to the card itself, with 7000 of 7200 left, the same as the active
 * booster in storeOf. The one in REWARDS has expiresIn 0.
 */
const RUNNING: MvpReward['reward'] = { type: 'boosterSkill', amountPercentage: 50, time: 7200, expiresIn: 7000 };

/** Without it no booster could be used. */
const openTraining = () => {
  const startAt = { datetime: new Date().toISOString() };
  // The id must be the one named in the display order below.
  dispatch(setHomeScreenTrainings([{ id: 1, type: 1, startAt, finished: false, hasReward: false, position: 1 }]));
  dispatch(setHomeScreenDisplayOrder([{ type: 'training', id: 1 }]));
};

/** The cards of the MVP ladder in all their states; every second one belongs to the pass. */
export function TierCards() {
  // Used for its initializer alone, which runs once and before the cards render; an effect would
  // come after them.
  useState(openTraining);
  return (
    <>
      <Cards name="Ahead" standing={{ points: 0 }} />
      <Cards name="Ahead, with the pass" standing={{ points: 0, hasMvpPass: true }} />
      <Cards name="Reached" />
      <Cards name="Reached, with the pass" standing={{ hasMvpPass: true }} />
      <Cards name="While a booster runs" standing={{ hasMvpPass: true, hasBooster: true }} />
      <Cards name="Collected, or over" standing={{ hasMvpPass: true }} tier={{ collected: true }} />
      <Cards name="Running" standing={{ hasMvpPass: true, hasBooster: true }} rewards={[RUNNING]} />
      <Cards name="Left from the previous season" isPrevious />
    </>
  );
}
