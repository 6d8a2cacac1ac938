import { BannerTypes, dispatch, useAppSelector, useIsGiftsOnPurchasesSeason } from '../core';
import { CompetitionHeaderContainer, PagesBar, useCloseModal } from '../frame';
import type { RootState } from '../store';
import { PurchaseGiftsHeader } from './gifts/PurchaseGiftsHeader';
import { setModalShopConfirmOpenGift, setModalShopSendGifts } from './shopModal.slice';
import { shownTab } from './shownTab';

const artOf = (state: RootState) => {
  const hasDoubleGold = state.userAccount.banners.some(
    ({ type, currencyType }) => type === BannerTypes.DOUBLE_PACKS && currencyType === 'hardCurrency',
  );
  const isSupercup = state.userAccount.banners.some(({ type }) => type === BannerTypes.SUPERCUP_PACKS);
  switch (shownTab(state)) {
    case 'BUNDLE':
      return isSupercup ? 'bg_shop_tab_supercup_packs' : 'bg_shop_tab_training_packs';
    case 'GOLD':
      return hasDoubleGold ? 'bg_shop_tab_hard_currency_double_packs' : 'bg_shop_tab_hard_currency';
    case 'ENERGY':
      return 'bg_shop_tab_energy';
  }
};

/** Leads back from the page for sending gifts, or closes the shop. */
export function ShopHeaderBar() {
  const { sendGifts, confirmOpenGift } = useAppSelector(({ shopModal }) => shopModal);

  const close = useCloseModal();
  const back = () => {
    if (confirmOpenGift) dispatch(setModalShopConfirmOpenGift(false));
    else if (sendGifts) dispatch(setModalShopSendGifts(false));
    else close();
  };

  return <PagesBar title={sendGifts ? 'Send Gifts' : 'Shop'} hasBackButton={sendGifts} goBack={back} onClose={close} />;
}

/** The modal's bar covers its upper edge. */
export function ShopHeader() {
  const isGiftsSeason = useIsGiftsOnPurchasesSeason();
  const art = useAppSelector(artOf);
  return (
    <CompetitionHeaderContainer bgUri={isGiftsSeason ? 'bg_shop_tab_gifts' : art}>
      <PurchaseGiftsHeader />
    </CompetitionHeaderContainer>
  );
}
