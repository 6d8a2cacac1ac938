import { createSlice } from '@reduxjs/toolkit';

const time = createSlice({
  name: 'time',
  initialState: { now: Date.now() },
  reducers: {
    updateNow: {
      prepare: () => ({ payload: Date.now() }),
      reducer(state, { payload }: { payload: number }) {
        state.now = payload;
      },
    },
  },
});

export const timeReducer = time.reducer;
export const { updateNow } = time.actions;
