import { type ComponentType, useEffect } from 'react';
import { dispatch, type ShopTab, tellFailure, updateUserAccountItems, useAppSelector } from '../core';
import { CommonLargeContentContainer, CommonModalContainer } from '../frame';
import { getShop } from './api';
import { TabBundlePacks } from './bundles/TabBundlePacks';
import { TabEnergy } from './energy/TabEnergy';
import { FtueEnergyInfo } from './FtueEnergyInfo';
import { TabHardCurrency } from './gold/TabHardCurrency';
import { ShopHeader } from './ShopHeader';
import {
  resetModalShopReducer,
  setModalShopEnergyPacks,
  setModalShopHardCurrencyPacks,
  setModalShopLoadFailed,
  setModalShopPurchaseGifts,
} from './shopModal.slice';
import { ShopTabs } from './ShopTabs';
import { useShownTab } from './shownTab';

const SECTIONS: Record<ShopTab, ComponentType> = { BUNDLE: TabBundlePacks, ENERGY: TabEnergy, GOLD: TabHardCurrency };

function ShopSections() {
  const Section = SECTIONS[useShownTab()];
  return <Section />;
}

const loadShop = async (isOpen: () => boolean) => {
  try {
    const { energyPacks, hardCurrencyPacks, userOffers, purchaseGifts } = await getShop();
    if (!isOpen()) return;
    dispatch(setModalShopEnergyPacks(energyPacks));
    dispatch(updateUserAccountItems({ userOffers }));
    if (purchaseGifts) dispatch(setModalShopPurchaseGifts(purchaseGifts));
    dispatch(setModalShopHardCurrencyPacks(hardCurrencyPacks));
  } catch (error) {
    if (!isOpen()) return;
    dispatch(setModalShopLoadFailed(true));
    tellFailure(error, 'shop');
  }
};

/** What is sold is asked for anew by each visit; nothing of one visit is left for the next. */
const useVisit = () => {
  const hasLoadFailed = useAppSelector(({ shopModal }) => shopModal.hasLoadFailed);
  useEffect(() => {
    if (hasLoadFailed) return;
    let isOpen = true;
    void loadShop(() => isOpen);
    return () => {
      isOpen = false;
    };
  }, [hasLoadFailed]);

  useEffect(
    () => () => {
      dispatch(resetModalShopReducer());
    },
    [],
  );
};

export function ModalShop() {
  useVisit();
  return (
    <CommonModalContainer>
      <FtueEnergyInfo>
        <ShopHeader />
        <CommonLargeContentContainer>
          <ShopTabs />
          <ShopSections />
        </CommonLargeContentContainer>
      </FtueEnergyInfo>
    </CommonModalContainer>
  );
}
