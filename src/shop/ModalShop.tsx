import { type ComponentType, useEffect } from 'react';
import { dispatch, type ShopTab, tellFailure, updateUserAccountItems, useAppSelector } from '../core';
import { CommonLargeContentContainer, CommonModalContainer } from '../frame';
import { Coverable } from '../ui';
import { getShop } from './api';
import { TabBundlePacks } from './bundles/TabBundlePacks';
import { TabEnergy } from './energy/TabEnergy';
import { FtueEnergyInfo } from './FtueEnergyInfo';
import { TabHardCurrency } from './gold/TabHardCurrency';
import { ShopSendGifts } from './gifts/ShopSendGifts';
import { ShopHeader, ShopHeaderBar } from './ShopHeader';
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
  const isSendingGifts = useAppSelector(({ shopModal }) => shopModal.sendGifts);
  return (
    <CommonModalContainer>
      <ShopHeaderBar />
      <Coverable isCovered={isSendingGifts} style={{ width: '100%' }}>
        <FtueEnergyInfo>
          <ShopHeader />
          <CommonLargeContentContainer>
            <ShopTabs />
            <ShopSections />
          </CommonLargeContentContainer>
        </FtueEnergyInfo>
      </Coverable>
      <ShopSendGifts />
    </CommonModalContainer>
  );
}
