import { addLadderPossession, dispatch, readState, toggleFlipButtonEnabled } from '../../core';
import type { RootState } from '../../store';
import { setAcademyScreenAcademy, setAcademyScreenPlayers, toggleAcademyIsLoading } from '../academyScreen.slice';
import { isSpinning, spinChanges } from '../cycle/spin';
import { LUCKY_SEASON_POSSESSION_OUTCOMES } from '../outcomes';
import { getAcademy } from './api';

const SPIN_DELAY = 200;

/** What the server has counted already while it is still on its way on the screen. */
const flyingPossession = ({ shootingScreen, academyScreen: { outcomeInfo } }: RootState) => {
  const shot = shootingScreen.shootingOutcome?.addedPossession ?? 0;
  const isWon = outcomeInfo && LUCKY_SEASON_POSSESSION_OUTCOMES.includes(outcomeInfo.outcome);
  return shot + (isWon ? (outcomeInfo.rewards[0]?.amount ?? 0) : 0);
};

/** Loads one academy for the screen that shows it. */
export class AcademyLoader {
  private isStopped = false;
  private loads = 0;

  constructor(private readonly academyId: number) {}

  /** Resolves to false when the server could not be reached. */
  readonly load = async (): Promise<boolean> => {
    const turn = ++this.loads;
    const isLate = () => this.isStopped || turn !== this.loads;
    try {
      for (;;) {
        // A race that was asked for during a flip may hold its possession or not.
        while (isSpinning()) await new Promise((resolve) => setTimeout(resolve, SPIN_DELAY));
        const before = spinChanges();
        const { academy } = await getAcademy(this.academyId);
        if (isLate()) return true;
        if (spinChanges() !== before) continue;
        const { players, ...rest } = academy;
        const flying = flyingPossession(readState());
        const { userId } = readState().userProfile;
        dispatch(setAcademyScreenPlayers(flying > 0 ? addLadderPossession(players, userId, -flying) : players));
        dispatch(setAcademyScreenAcademy(rest));
        if (rest.finished) dispatch(toggleFlipButtonEnabled(false));
        dispatch(toggleAcademyIsLoading(false));
        return true;
      }
    } catch {
      return isLate();
    }
  };

  readonly stop = () => {
    this.isStopped = true;
  };
}
