import { type Id, NewsTypes, NoticeTypes, OfferType, type UserNotice } from '../../src/protocol';
import { toUser } from '../server/announcements';
import { changeEnergy } from '../core/balances';
import { EXTRA_ENERGY } from '../mvp/mvp';
import { tellFriends } from '../profile/friends';
import type { Human } from '../core/people';
import { found } from '../server/refused';
import { GOLD_PACKS } from './shop';
import type { World } from '../world';

interface Bought {
  energy: number;
  gold: number;
  gifts: number;
}

/** What a gold pack, an offer or a bundle contains. */
function packContents({ offers, banners }: Human, packId: Id): Bought {
  const offer = offers.find(
    ({ pack, offerType }) => pack.id === packId && offerType !== OfferType.ENERGY_FOR_GOLD,
  )?.pack;
  if (offer) {
    const gold = offer.hardCurrencyAmount ?? offer.amount ?? 0;
    return { energy: offer.energyAmount ?? 0, gold, gifts: offer.purchaseGiftsCount ?? 0 };
  }
  const bundle = banners.flatMap(({ bundlePacks }) => bundlePacks ?? []).find(({ id }) => id === packId);
  if (bundle) {
    bundle.purchased = true;
    return { energy: bundle.energyAmount, gold: bundle.hardCurrencyAmount, gifts: bundle.purchaseGiftsCount ?? 0 };
  }
  const pack = found(
    GOLD_PACKS.find(({ id }) => id === packId),
    'Pack',
  );
  return { energy: 0, gold: pack.amount, gifts: pack.purchaseGiftsCount ?? 0 };
}

/** Pays out what was bought in the web shop, adds a notice about it and tells the player's devices. */
export function sell(
  world: World,
  human: Human,
  { packId, mvpPass = false }: { packId?: Id; mvpPass?: boolean },
): void {
  const { energy, gold, gifts } = packId === undefined ? { energy: 0, gold: 0, gifts: 0 } : packContents(human, packId);
  changeEnergy(world, human, energy);
  human.gold += gold;
  human.purchaseGifts += gifts;
  human.offers = human.offers.filter(({ pack }) => pack.id !== packId);
  if (mvpPass) {
    human.mvp.pass = true;
    tellFriends(world, human, NewsTypes.MVP_PASS);
  }
  const rewards = [
    { currency: 'energy' as const, amount: energy },
    { currency: 'hardCurrency' as const, amount: gold },
    { currency: 'purchaseGift' as const, amount: gifts },
  ].filter(({ amount }) => amount > 0);
  const notice: UserNotice = {
    id: world.nextId('notice'),
    type: NoticeTypes.WEBSHOP_PURCHASE,
    details: { mvpPass, mvpPassExtraReward: mvpPass ? EXTRA_ENERGY : 0, rewards },
  };
  human.notices.push(notice);
  toUser(world, human.id, 'WebshopEventCreated', undefined);
}
