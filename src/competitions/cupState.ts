import type { PayloadAction } from '@reduxjs/toolkit';
import type { Round, TeamMap } from '../protocol';

/** What the cup of clubs and the cup of nations each keep. */
export interface CupState {
  rounds: Round[];
  teams: TeamMap;
  /** 0 lists no matches. */
  selectedRound: number;
  /** The rules are shown. */
  cupInfo: boolean;
}

export const emptyCup: CupState = { rounds: [], teams: {}, selectedRound: 0, cupInfo: false };

export const setRounds = (
  state: CupState,
  { payload: { rounds, selectedRound } }: PayloadAction<Pick<CupState, 'rounds' | 'selectedRound'>>,
) => {
  state.rounds = rounds;
  state.selectedRound = selectedRound;
};
