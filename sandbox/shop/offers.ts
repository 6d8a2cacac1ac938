import { type Banner, type BundlePack, type Offer, OfferType } from '../../src/protocol';
import { DAY, MINUTE } from '../core/clock';
import type { Human } from '../core/people';
import { seasonEnd } from '../core/season';
import { isLuckySeason } from '../events/luckySeason';
import type { World } from '../world';

export type OfferState = Omit<Offer, 'expiresIn'> & { until: number };
export type BannerState = Omit<Banner, 'expiresIn'> & { until: number };

const FIRST_OFFER_PACK = 1000; // far above the ids of the shop's own packs

export function offersOf(world: World, human: Human): Offer[] {
  human.offers = human.offers.filter(({ until }) => until > world.clock.now());
  return human.offers.map(({ until, ...offer }) => ({ ...offer, expiresIn: world.clock.secondsTo(until) }));
}

/** A pack was bought, but its free part not collected yet: until then its banner stays. */
const isOwed = ({ type, bundlePacks = [] }: BannerState) =>
  type === 'conversionPack' && bundlePacks.some(({ purchased, freeCollected }) => purchased && !freeCollected);

export function bannersOf(world: World, human: Human): Banner[] {
  human.banners = human.banners.filter((banner) => banner.until > world.clock.now() || isOwed(banner));
  const lucky: BannerState[] = isLuckySeason(world) ? [{ type: 'luckySeason', until: seasonEnd(world) }] : [];
  return [...human.banners, ...lucky].map(({ until, ...banner }) => ({
    ...banner,
    expiresIn: world.clock.secondsTo(until),
  }));
}

type Draft = Omit<OfferState, 'pack' | 'until'> & { pack: Omit<Offer['pack'], 'id'> };

const ENERGY_FOR_GOLD: Draft = {
  offerType: OfferType.ENERGY_FOR_GOLD,
  currencyType: 'energy',
  productId: 2,
  bonusValue: 60,
  pack: { amount: 40, oldAmount: 25, price: 6 },
};
const STARTER: Draft = {
  offerType: OfferType.STARTER_PACK,
  currencyType: 'energy',
  level: 1,
  bonusValue: 300,
  pack: { energyAmount: 200, hardCurrencyAmount: 40, purchaseGiftsCount: 1 },
};
const EXTRA_GOLD: Draft = {
  offerType: OfferType.EXTRA_GOLD,
  currencyType: 'hardCurrency',
  productId: 102,
  bonusValue: 100,
  pack: { amount: 120, oldAmount: 60 },
};

const OFFERS_LAST = 15 * MINUTE;

const TRAINING_PACKS: readonly BundlePack[] = [
  { id: 201, type: 'small', energyAmount: 60, hardCurrencyAmount: 10 },
  { id: 202, type: 'medium', energyAmount: 150, hardCurrencyAmount: 30 },
  { id: 203, type: 'large', energyAmount: 400, hardCurrencyAmount: 80 },
].map((pack) => ({
  ...pack,
  type: pack.type as BundlePack['type'],
  purchaseGiftsCount: 1,
  purchased: false,
  freeCollected: false,
}));

/** What players see when they run out of energy: the next entry each time, so that all of them can be tried. */
const OUT_OF_ENERGY: readonly { offers: Draft[]; bundles?: boolean }[] = [
  { offers: [ENERGY_FOR_GOLD] },
  { offers: [STARTER] },
  { offers: [ENERGY_FOR_GOLD, STARTER] },
  { offers: [] },
  { offers: [ENERGY_FOR_GOLD], bundles: true },
];

function addOffer(world: World, human: Human, draft: Draft, lasts: number): void {
  const id = FIRST_OFFER_PACK + world.nextId('offer');
  human.offers.push({ ...draft, pack: { ...draft.pack, id }, until: world.clock.now() + lasts });
}

/** Keeps a running energy offer; otherwise makes the next one. */
export function offerEnergy(world: World, human: Human): Offer[] {
  const running = offersOf(world, human);
  if (running.some(({ currencyType }) => currencyType === 'energy')) return running;
  const set = OUT_OF_ENERGY[human.energyOffersMade % OUT_OF_ENERGY.length];
  human.energyOffersMade += 1;
  set?.offers.forEach((draft) => addOffer(world, human, draft, OFFERS_LAST));
  if (set?.bundles) {
    const bundlePacks = TRAINING_PACKS.map((pack) => ({ ...pack }));
    human.banners.push({ type: 'trainingPacks', bundlePacks, until: world.clock.now() + OFFERS_LAST });
  }
  return offersOf(world, human);
}

export function offerGold(world: World, human: Human): Offer[] {
  if (!offersOf(world, human).some(({ offerType }) => offerType === OfferType.EXTRA_GOLD))
    addOffer(world, human, EXTRA_GOLD, DAY);
  return offersOf(world, human);
}

/** Shows the banner of the trainings event to a player who has finished the academy. */
export function announceTrainingsEvent(world: World, human: Human): void {
  human.banners.push({ type: 'trainingsEvent', until: world.clock.now() + 2 * DAY });
}
