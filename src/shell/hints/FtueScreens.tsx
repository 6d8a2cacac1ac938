import { MATCH_REQUIRED_ACADEMY_LEVEL, useAppSelector } from '../../core';
import { AcademyObjective } from './AcademyObjective';
import { HeaderAndMenuOverlay } from './HeaderAndMenuOverlay';
import { OutcomeHint } from './OutcomeHint';
import { TrainButtonHint } from './TrainButtonHint';

/** The hints for a new player, through the academies up to the first match. */
export function FtueScreens() {
  const isOver = useAppSelector(({ userAccount }) => userAccount.academyLevel >= MATCH_REQUIRED_ACADEMY_LEVEL);
  if (isOver) return null;
  return (
    <>
      <TrainButtonHint />
      <OutcomeHint />
      <AcademyObjective />
      <HeaderAndMenuOverlay />
    </>
  );
}
