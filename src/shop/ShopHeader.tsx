import {
  BannerTypes,
  IMAGES,
  ModalTypes,
  removeModalByType,
  useAppDispatch,
  useAppSelector,
  useIsGiftsOnPurchasesSeason,
} from '../core';
import { CompetitionHeaderContainer, ModalHeaderBar } from '../frame';
import type { RootState } from '../store';
import { setModalShopConfirmOpenGift, setModalShopSendGifts } from './shopModal.slice';
import { shownTab } from './shownTab';

const artOf = (state: RootState) => {
  const hasDoubleGold = state.userAccount.banners.some(
    ({ type, currencyType }) => type === BannerTypes.DOUBLE_PACKS && currencyType === 'hardCurrency',
  );
  const isSupercup = state.userAccount.banners.some(({ type }) => type === BannerTypes.SUPERCUP_PACKS);
  switch (shownTab(state)) {
    case 'BUNDLE':
      return isSupercup ? IMAGES.SHOP_TAB_SUPERCUP_PACKS : IMAGES.SHOP_TAB_TRAINING_PACKS;
    case 'GOLD':
      return hasDoubleGold ? IMAGES.SHOP_TAB_HARD_CURRENCY_DOUBLE_PACKS_BG : IMAGES.SHOP_TAB_HARD_CURRENCY_BG;
    case 'ENERGY':
      return IMAGES.SHOP_TAB_ENERGY_BG;
  }
};

export function ShopHeader() {
  const dispatch = useAppDispatch();
  const isGiftsSeason = useIsGiftsOnPurchasesSeason();
  const art = useAppSelector(artOf);
  const { sendGifts, confirmOpenGift } = useAppSelector(({ shopModal }) => shopModal);

  const close = () => dispatch(removeModalByType(ModalTypes.Shop));
  const back = () => {
    if (!confirmOpenGift && !sendGifts) return close();
    dispatch(setModalShopConfirmOpenGift(false));
    if (!confirmOpenGift) dispatch(setModalShopSendGifts(false));
  };

  return (
    <CompetitionHeaderContainer
      bgUri={isGiftsSeason ? IMAGES.SHOP_TAB_GIFTS : art}
      bar={
        <ModalHeaderBar
          title={sendGifts ? 'Send Gifts' : 'Shop'}
          hasBackButton={sendGifts}
          onBackPress={back}
          onClose={close}
        />
      }
      onAndroidBackPress={back}
    />
  );
}
