import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Translation } from '../../protocol';

const initialState = { locale: 'en', translations: [] as Translation[] };

const lang = createSlice({
  name: 'lang',
  initialState,
  reducers: {
    setLanguage(state, { payload }: PayloadAction<{ locale: string; translations?: Translation[] }>) {
      if (!payload.translations) return;
      state.locale = payload.locale;
      state.translations = payload.translations;
    },
  },
});

export const langReducer = lang.reducer;
export const { setLanguage } = lang.actions;
