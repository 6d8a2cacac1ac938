import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { UserAvatar } from '../../protocol';
import { copyKnownKeys } from './copyKnownKeys';

const initialState = {
  userAvatar: { type: 'uri', data: 'avatar_default' } as UserAvatar,
  userId: 0,
  userName: null as string | null,
  firstName: '',
  userTeamId: 0,
  userCountryFlag: 'un',
  userCountryId: 0,
  socialPlatform: 1,
  syncedWithFacebook: false,
  server: 1,
  testCohort: 0,
  facebookAvatarUrl: '',
};

export type UserProfile = typeof initialState;

const userProfile = createSlice({
  name: 'userProfile',
  initialState,
  reducers: {
    updateUserProfileItems(state, { payload }: PayloadAction<Partial<UserProfile>>) {
      copyKnownKeys(state, payload);
    },
  },
});

export const userProfileReducer = userProfile.reducer;
export const { updateUserProfileItems } = userProfile.actions;
