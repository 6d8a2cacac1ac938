import { useAppSelector, useScale } from '../../core';
import type { Bonuses } from '../../protocol';
import { PossessionIcon } from '../../ui';
import type { FlipCycle } from '../cycle/FlipCycle';
import { BonusTile } from './BonusTile';
import { paysNow } from './paysNow';

interface PossessionBonusProps {
  cycle: FlipCycle;
  bonuses?: Partial<Bonuses['possession']>;
  /** The live bonus applies from the start of the event. */
  hasStarted: boolean;
  isUserTeamAway?: boolean;
}

export function PossessionBonus({ cycle, bonuses = {}, hasStarted, isUserTeamAway = false }: PossessionBonusProps) {
  const { vspt } = useScale();
  const { live, home, specialBall, booster, anniversary } = bonuses;
  const isActive = useAppSelector(
    (state) =>
      paysNow(cycle.table.read(state), 'possession') ||
      (state.shootingScreen.shootingOutcome?.addedPossession ?? 0) > 0,
  );
  return (
    <BonusTile
      kind="possession"
      isActive={isActive}
      parts={[
        { bonus: booster, title: 'Booster:', icon: 'BOOSTER_POSSESSION', height: 8 },
        { bonus: specialBall, title: 'Special Bonus:', icon: 'SPECIAL_SEASON_SHOOTING_BALL', height: 9 },
        { bonus: hasStarted ? live : 0, title: 'Live Bonus:', icon: 'LIVE', height: 8 },
        { bonus: home, title: 'Home Bonus:', icon: 'HOME', height: 9 },
        { bonus: anniversary, title: 'Special Bonus:', icon: 'TWO_YEAR_ANNIVERSARY', height: 8 },
      ]}
    >
      <PossessionIcon isAwayTeam={isUserTeamAway} isUserTeamAway={isUserTeamAway} propStyles={{ height: vspt(8) }} />
    </BonusTile>
  );
}
