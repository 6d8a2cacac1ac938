import { useEffect } from 'react';
import { BannerTypes, MATCH_REQUIRED_ACADEMY_LEVEL, ModalTypes, openUnasked, readState, useAppSelector } from '../core';
import { getItem, setItem } from '../platform/storage';

const SHOWN_IN_SEASON = 'specialDoublePacksModal';

/** Announces the special double packs once a season. */
const announcePacks = async () => {
  const { academyLevel, banners, season } = readState().userAccount;
  if (academyLevel < MATCH_REQUIRED_ACADEMY_LEVEL) return;
  if (!banners.some(({ type }) => type === BannerTypes.SPECIAL_DOUBLE_PACKS)) return;
  if (Number(await getItem(SHOWN_IN_SEASON)) === season.number) return;
  openUnasked({ type: ModalTypes.SpecialDoublePacks });
  await setItem(SHOWN_IN_SEASON, JSON.stringify(season.number));
};

export function ModalsCheck() {
  const isKnown = useAppSelector(({ userAccount }) => userAccount.initialized);
  useEffect(() => {
    // If the device cannot store that they were announced, they are announced again next time.
    if (isKnown) announcePacks().catch(() => undefined);
  }, [isKnown]);
  return null;
}
