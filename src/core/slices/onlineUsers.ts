import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface OnlineUsers {
  teamOnlineUsers: Record<number, number[]>;
  trainingOnlineUsers: number[];
  friendsOnlineUsers: number[];
  giftsOnlineUsers: number[];
}

const initialState: OnlineUsers = {
  teamOnlineUsers: {},
  trainingOnlineUsers: [],
  friendsOnlineUsers: [],
  giftsOnlineUsers: [],
};

const onlineUsers = createSlice({
  name: 'onlineUsers',
  initialState,
  reducers: {
    setTeamOnlineUsers(state, { payload }: PayloadAction<{ teamId: number; onlineUsers: number[] }>) {
      state.teamOnlineUsers[payload.teamId] = payload.onlineUsers;
    },
    removeTeamOnlineUsers(state, { payload }: PayloadAction<number>) {
      delete state.teamOnlineUsers[payload];
    },
    setTrainingOnlineUsers(state, { payload }: PayloadAction<number[]>) {
      state.trainingOnlineUsers = payload;
    },
    setFriendsOnlineUsers(state, { payload }: PayloadAction<number[]>) {
      state.friendsOnlineUsers = payload;
    },
    setGiftsOnlineUsers(state, { payload }: PayloadAction<number[]>) {
      state.giftsOnlineUsers = payload;
    },
  },
});

export const onlineUsersReducer = onlineUsers.reducer;
export const {
  setTeamOnlineUsers,
  removeTeamOnlineUsers,
  setTrainingOnlineUsers,
  setFriendsOnlineUsers,
  setGiftsOnlineUsers,
} = onlineUsers.actions;
