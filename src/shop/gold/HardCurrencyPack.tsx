import { BETTER_PACKS, useAppSelector } from '../../core';
import type { GoldPack } from '../../protocol';
import type { RootState } from '../../store';
import { BetterPackOfferTag, OfferTagSpecialOffer } from '../cards/offerTags';
import { PackAmount } from '../cards/PackAmount';
import { PackArt, type PackPictures } from '../cards/PackArt';
import { PurchaseGiftsCount } from '../cards/PurchaseGiftsCount';
import { ShopPackBackground } from '../cards/ShopPackBackground';
import { topOffer } from '../topOffer';

const PICTURES: PackPictures = {
  mini: ['shop_gold_pack_1', 22],
  small: ['shop_gold_pack_2', 22],
  medium: ['shop_gold_pack_3', 28],
  large: ['shop_gold_pack_4', 25],
  super: ['shop_gold_pack_5', 31],
  mega: ['shop_gold_pack_6', 26],
};

/** The offer that adds the most to this pack. */
const bestOffer =
  (packId: number) =>
  ({ userAccount }: RootState) =>
    topOffer(
      userAccount.userOffers.filter(({ productId }) => productId === packId),
      ({ bonusValue }) => bonusValue ?? 0,
    );

export function HardCurrencyPack({ pack }: { pack: GoldPack }) {
  const offer = useAppSelector(bestOffer(pack.id));
  const { amount, oldAmount } = offer?.pack ?? { amount: pack.amount };
  return (
    <ShopPackBackground hasHardCurrencyOfferBg={!!offer}>
      <PackAmount packs={[{ amount, type: 'HARDCURRENCY' }]} oldAmount={oldAmount} />
      <PurchaseGiftsCount amount={pack.purchaseGiftsCount} />
      <PackArt pictures={PICTURES} size={pack.type} glow="gold" />
      {offer &&
        (BETTER_PACKS.includes(offer.offerType) ? (
          <BetterPackOfferTag offerType={offer.offerType} />
        ) : (
          <OfferTagSpecialOffer />
        ))}
    </ShopPackBackground>
  );
}
