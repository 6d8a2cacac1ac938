import { type Loaded, useAppSelector } from '../../core';
import { ShopPacks, ShopPacksContainer, ShopSectionTitle } from '../cards/section';
import { EnergyPack } from './EnergyPack';
import { FreeEnergy } from './FreeEnergy';

export function TabEnergy({ load }: { load: Loaded<unknown> }) {
  const packs = useAppSelector(({ shopModal }) => shopModal.energyPacks);
  return (
    <>
      <ShopSectionTitle>FREE ENERGY</ShopSectionTitle>
      <FreeEnergy />
      <ShopSectionTitle>GET ENERGY</ShopSectionTitle>
      <ShopPacksContainer>
        <ShopPacks packs={packs} load={load} draw={(pack) => <EnergyPack key={pack.id} pack={pack} />} />
      </ShopPacksContainer>
    </>
  );
}
