import { addLadderPossession, dispatch, readState } from '../../core';
import { setAcademyScreenAcademy, setAcademyScreenPlayers, toggleAcademyIsLoading } from '../academyScreen.slice';
import { betweenFlips, flyingPossession } from '../cycle/betweenFlips';
import { getAcademy } from './api';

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
      const { academy } = await betweenFlips(() => getAcademy(this.academyId));
      if (isLate()) return true;
      const { players, ...rest } = academy;
      const state = readState();
      const flying = flyingPossession(state, state.academyScreen.outcomeInfo);
      const { userId } = state.userProfile;
      dispatch(setAcademyScreenPlayers(flying > 0 ? addLadderPossession(players, userId, -flying) : players));
      dispatch(setAcademyScreenAcademy(rest));
      dispatch(toggleAcademyIsLoading(false));
      return true;
    } catch {
      return isLate();
    }
  };

  readonly stop = () => {
    this.isStopped = true;
  };
}
