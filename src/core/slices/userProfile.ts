import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { UserAvatar } from '../../protocol';
import { copyKnownKeys } from './copyKnownKeys';

export interface UserProfile {
  userAvatar: UserAvatar;
  userId: number;
  userName: string | null;
  firstName: string;
  userTeamId: number;
  userCountryFlag: string;
  userCountryId: number;
  socialPlatform: number;
  syncedWithFacebook: boolean;
  server: number;
  testCohort: number;
  facebookAvatarUrl: string;
}

const initialState: UserProfile = {
  userAvatar: { type: 'uri', data: 'avatar_default' },
  userId: 0,
  userName: null,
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
