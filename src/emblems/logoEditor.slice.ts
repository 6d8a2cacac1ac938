import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { copyKnownKeys } from '../core/slices/copyKnownKeys';
import type { Logo } from '../protocol';

const initialState: Logo = {
  shape: 2,
  pattern: 2,
  symbol: 2,
  shapeColor: 2,
  patternColor: 7,
  symbolColor: 5,
  outlineColor: 5,
};

const logoEditor = createSlice({
  name: 'logoEditor',
  initialState,
  reducers: {
    updateLogoEditorItems(state, { payload }: PayloadAction<Partial<Logo>>) {
      copyKnownKeys(state, payload);
    },
  },
});

export const logoEditorReducer = logoEditor.reducer;
export const { updateLogoEditorItems } = logoEditor.actions;
