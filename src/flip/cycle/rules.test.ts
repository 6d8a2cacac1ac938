import { updateUserAccountItems } from '../../core';
import { connectStore } from '../../core/state';
import type { Banner, Offer, SpinRefused } from '../../protocol';
import { createStore } from '../../store';
import { dealTypeOf } from '../cards/deals';
import { noEnergyHandler } from './noEnergy';
import { getOutcomeRewards } from './outcomeRewards';

test.each([
  [[1, 1, 1], 4, false],
  [[2, 2, 2], 4, false],
  [[1, 1, 3], 1, false],
  [[3, 1, 1], 1, false],
  [[4, 4, 4], 3, false],
  [[3, 3, 5], 2, false],
  [[5, 3, 5], 1, false],
  [[8, 8, 3], 2, false],
  [[8, 8, 8], 3, true],
  [[8, 1, 8], 4, true],
  [[4, 8, 4], 3, true],
  [[8, 6, 4], 2, true],
  [[6, 4, 8], 1, true],
  [[3, 8, 2], 1, true],
  [[3, 3, 4], 2, true],
])('the cards %j are dealt with animation %i', (cards, type, isLuckySeason) => {
  expect(dealTypeOf(cards, isLuckySeason)).toBe(type);
});

test.each([
  [{ outcome: 5, cost: 2, shields: 1 }, ['shield 2']],
  [{ outcome: 5, cost: 3, shields: 2 }, ['shield 1', 'energy 2']],
  [{ outcome: 5, cost: 2, shields: 3 }, ['energy 2']],
  [{ outcome: 13, cost: 2, shields: 3 }, ['shield 2']],
])('shields beyond the maximum are paid back as energy: %j', ({ outcome, cost, shields }, flying) => {
  const reward = { type: 'shield', amount: cost } as const;
  const rewards = getOutcomeRewards({ outcome, cost, reward }, { shields, maxShields: 3 });
  expect(rewards.map(({ type, amount }) => `${type} ${amount}`)).toEqual(flying);
});

const pack = { id: 1, type: 'small', energyAmount: 5, hardCurrencyAmount: 1, purchaseGiftsCount: 0 } as const;
const banner = (type: Banner['type'], purchased: boolean, freeCollected = purchased): Banner => ({
  type,
  expiresIn: 60,
  bundlePacks: [{ ...pack, purchased, freeCollected }],
});
const offer = (offerType: Offer['offerType']): Offer => ({
  offerType,
  currencyType: 'energy',
  pack: { id: 1 },
  expiresIn: 60,
});
const pass = (tier: number) => ({ mvpPassRewards: { tier, promotedRewards: [] } });

/** The top modal comes first. */
test.each<[string, 3 | 4, Partial<SpinRefused>, string[]]>([
  ['in the academy', 3, { banners: [banner('conversionPack', false)], userOffers: [offer(1)] }, ['shop']],
  ['with an open conversion pack', 4, { banners: [banner('conversionPack', true, false)] }, ['conversion-pack-offer']],
  ['with missed rewards', 4, { ...pass(20), userOffers: [offer(3)] }, ['starter-packs', 'mvp-pass-locked-rewards']],
  [
    'with many missed rewards and a bundle',
    4,
    { ...pass(21), banners: [banner('conversionPack', true), banner('trainingPacks', false)] },
    ['shop BUNDLE', 'mvp-pass-total-rewards'],
  ],
  ['with an energy offer', 4, { userOffers: [offer(1)] }, ['no-energy-offer']],
  ['with several offers', 4, { userOffers: [offer(1), offer(3)] }, ['shop ENERGY']],
  ['without an offer', 4, {}, ['shop ENERGY']],
])('what the game offers without energy: %s', (_, academyLevel, refusal, shown) => {
  const store = createStore();
  connectStore(store);
  store.dispatch(updateUserAccountItems({ academyLevel }));
  noEnergyHandler({ success: false, type: 'no-energy', error: '', userOffers: [], ...refusal });
  const { modalSystem, shopModal } = store.getState();
  const isTabChosen = academyLevel === 4;
  expect(
    modalSystem.modals.map(({ type }) => (type === 'shop' && isTabChosen ? `shop ${shopModal.activeTab}` : type)),
  ).toEqual(shown);
});
