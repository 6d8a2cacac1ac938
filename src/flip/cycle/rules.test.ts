import { updateUserAccountItems } from '../../core';
import { connectStore } from '../../core/state';
import { type Banner, CARD_TYPES, type Offer, OUTCOME_TYPES, type SpinRefused } from '../../protocol';
import { createStore } from '../../store';
import { dealTypeOf } from '../cards/deals';
import { noEnergyHandler } from './noEnergy';
import { getOutcomeRewards } from './outcomeRewards';

const { SKILL, SKILL_BAG, ENERGY, SHOOT, SHIELD, GIFT, CLOVER } = CARD_TYPES;
const { OUTCOME_CLOVER_2X_DEFENCE, OUTCOME_SHIELD } = OUTCOME_TYPES;

test.each([
  [[SKILL, SKILL, SKILL], 4, false],
  [[SKILL_BAG, SKILL_BAG, SKILL_BAG], 4, false],
  [[SKILL, SKILL, ENERGY], 1, false],
  [[ENERGY, SKILL, SKILL], 1, false],
  [[SHOOT, SHOOT, SHOOT], 3, false],
  [[ENERGY, ENERGY, SHIELD], 2, false],
  [[SHIELD, ENERGY, SHIELD], 1, false],
  [[CLOVER, CLOVER, ENERGY], 2, false],
  [[CLOVER, CLOVER, CLOVER], 3, true],
  [[CLOVER, SKILL, CLOVER], 4, true],
  [[SHOOT, CLOVER, SHOOT], 3, true],
  [[CLOVER, GIFT, SHOOT], 2, true],
  [[GIFT, SHOOT, CLOVER], 1, true],
  [[ENERGY, CLOVER, SKILL_BAG], 1, true],
  [[ENERGY, ENERGY, SHOOT], 2, true],
])('the cards %j are dealt with animation %i', (cards, type, isLuckySeason) => {
  expect(dealTypeOf(cards, isLuckySeason)).toBe(type);
});

test.each([
  [{ outcome: OUTCOME_SHIELD, cost: 2, shields: 1 }, ['shield 2']],
  [{ outcome: OUTCOME_SHIELD, cost: 3, shields: 2 }, ['shield 1', 'energy 2']],
  [{ outcome: OUTCOME_SHIELD, cost: 2, shields: 3 }, ['energy 2']],
  [{ outcome: OUTCOME_CLOVER_2X_DEFENCE, cost: 2, shields: 3 }, ['shield 2']],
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
