import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { setterOf } from '../core/slices/setters';
import type { GetRoutes, Round, TeamMap } from '../protocol';

export type PlayoffsGroups = NonNullable<GetRoutes['competitions/:id/matches']['groups']>;

export interface ModalPlayoffs {
  competitionId: number;
  rounds: Round[];
  groups: PlayoffsGroups | null;
  teams: TeamMap;
  selectedRound: number;
  selectedGroupRound: number;
  /** The rules are shown. */
  playoffsInfo: boolean;
  /** Known only while there are groups. */
  competitionStatus: string;
  stage: string;
}

const initialState: ModalPlayoffs = {
  competitionId: 0,
  rounds: [],
  groups: null,
  teams: {},
  selectedRound: 1,
  selectedGroupRound: 1,
  playoffsInfo: false,
  competitionStatus: '',
  stage: '',
};

type LoadedRounds = Pick<ModalPlayoffs, 'rounds' | 'competitionId'> &
  Partial<Pick<ModalPlayoffs, 'selectedRound' | 'groups' | 'selectedGroupRound' | 'competitionStatus' | 'stage'>>;

const set = setterOf<ModalPlayoffs>();

const modalPlayoffs = createSlice({
  name: 'playoffsModal',
  initialState,
  reducers: {
    setModalPlayoffsRounds(state, { payload }: PayloadAction<LoadedRounds>) {
      state.rounds = payload.rounds;
      state.competitionId = payload.competitionId;
      state.selectedRound = payload.selectedRound || 1;
      state.groups = payload.groups ?? null;
      state.selectedGroupRound = payload.selectedGroupRound || 1;
      state.competitionStatus = payload.competitionStatus ?? '';
      state.stage = payload.stage ?? '';
    },
    setModalPlayoffsTeams: set('teams'),
    changeModalPlayoffsSelectedRound: set('selectedRound'),
    changeModalPlayoffsGroupSelectedRound: set('selectedGroupRound'),
    toggleModalPlayoffsPlayoffsInfo: set('playoffsInfo'),
    resetModalPlayoffsReducer: () => initialState,
  },
});

export const modalPlayoffsReducer = modalPlayoffs.reducer;
export const {
  setModalPlayoffsRounds,
  setModalPlayoffsTeams,
  changeModalPlayoffsSelectedRound,
  changeModalPlayoffsGroupSelectedRound,
  toggleModalPlayoffsPlayoffsInfo,
  resetModalPlayoffsReducer,
} = modalPlayoffs.actions;
