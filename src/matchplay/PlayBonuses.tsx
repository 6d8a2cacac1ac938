import { MATCH_REQUIRED_ACADEMY_LEVEL, useAppSelector } from '../core';
import { type FlipCycle, Multiplier, PossessionBonus, SkillBonus } from '../flip';
import { useDidMatchStart, useIsUserTeamAway } from '../match';

/** The tiles with the player's bonuses. */
export function PlayBonuses({ cycle }: { cycle: FlipCycle }) {
  const hasStarted = useDidMatchStart();
  const isUserTeamAway = useIsUserTeamAway();
  const isClosed = useAppSelector(({ matchPlayScreen }) => matchPlayScreen.isPlayClosed);
  const { possession, skill } = useAppSelector(({ matchPlayScreen }) => matchPlayScreen.bonuses);
  if (isClosed) return null;
  return (
    <>
      <PossessionBonus cycle={cycle} bonuses={possession} hasStarted={hasStarted} isUserTeamAway={isUserTeamAway} />
      <SkillBonus cycle={cycle} bonuses={skill} />
    </>
  );
}

export function MatchPlayMultiplier({ cycle }: { cycle: FlipCycle }) {
  const canPlay = useAppSelector(
    (state) => state.userAccount.academyLevel >= MATCH_REQUIRED_ACADEMY_LEVEL && !cycle.table.isDisabled(state),
  );
  return <Multiplier canAddInfluence={canPlay} didEventStart={useDidMatchStart()} />;
}
