import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const navigation = createSlice({
  name: 'navigation',
  initialState: {
    appLoading: true,
    isLoggedIn: false,
    isBanned: false,
    isMaintenance: false,
    forceUpdate: false,
    forceLogout: false,
    screen: '',
    prevScreen: '',
    isSearchMatchVisible: false,
  },
  reducers: {
    updateScreen(state, { payload }: PayloadAction<string>) {
      state.prevScreen = state.screen;
      state.screen = payload;
    },
    toggleAppLoading(state, { payload }: PayloadAction<boolean>) {
      state.appLoading = payload;
    },
    toggleIsLoggedIn(state, { payload }: PayloadAction<boolean>) {
      state.isLoggedIn = payload;
    },
    toggleIsBanned(state, { payload }: PayloadAction<boolean>) {
      state.isBanned = payload;
    },
    toggleIsMaintenance(state, { payload }: PayloadAction<boolean>) {
      state.isMaintenance = payload;
    },
    toggleForceUpdate(state, { payload }: PayloadAction<boolean>) {
      state.forceUpdate = payload;
    },
    toggleForceLogout(state, { payload }: PayloadAction<boolean>) {
      state.forceLogout = payload;
    },
    toggleSearchMatch(state, { payload }: PayloadAction<boolean>) {
      state.isSearchMatchVisible = payload;
    },
  },
});

export const navigationReducer = navigation.reducer;
export const {
  updateScreen,
  toggleAppLoading,
  toggleIsLoggedIn,
  toggleIsBanned,
  toggleIsMaintenance,
  toggleForceUpdate,
  toggleForceLogout,
  toggleSearchMatch,
} = navigation.actions;
