import { MVP_COMPETITION_TYPE, useAppSelector } from '../../core';
import { ProfileTrophy } from '../trophies/ProfileTrophy';

/** The last one on the shelf, for those who play where there is an MVP season. */
export function MvpTrophy() {
  const trophy = useAppSelector(({ playerProfile }) =>
    playerProfile.trophies.find(({ type }) => type === MVP_COMPETITION_TYPE),
  );
  return trophy && <ProfileTrophy trophy={trophy} />;
}
