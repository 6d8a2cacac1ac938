import { type Loaded, useAppSelector } from '../../core';
import { ShopPacks, ShopPacksContainer, ShopSectionTitle } from '../cards/section';
import { DailyReward } from './DailyReward';
import { HardCurrencyPack } from './HardCurrencyPack';

export function TabHardCurrency({ load }: { load: Loaded<unknown> }) {
  const packs = useAppSelector(({ shopModal }) => shopModal.hardCurrencyPacks);
  return (
    <>
      <ShopSectionTitle>FREE GOLD</ShopSectionTitle>
      <DailyReward />
      <ShopSectionTitle>GET GOLD</ShopSectionTitle>
      <ShopPacksContainer>
        <ShopPacks packs={packs} load={load} draw={(pack) => <HardCurrencyPack key={pack.id} pack={pack} />} />
      </ShopPacksContainer>
    </>
  );
}
