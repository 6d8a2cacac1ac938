import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { copyKnownKeys } from './copyKnownKeys';

const initialState = {
  hasUncollectedTrophies: false,
  lastNewsEventId: 0,
  lastSeenNewsEventId: 0,
  hasExpiringNewsEvents: false,
  hasShopAlert: false,
  hasNewsEventsAlert: false,
  hasPlayerProfileAlert: false,
  hasTeamEventsAlert: false,
  hasCalendarRewardAlert: false,
  hasMissionsAlert: false,
  pendingTransferRequests: 0,
};

export type Alerts = typeof initialState;

const alerts = createSlice({
  name: 'alerts',
  initialState,
  reducers: {
    updateAppAlerts(state, { payload }: PayloadAction<Partial<Alerts>>) {
      copyKnownKeys(state, payload);
    },
    updatePendingTransferRequests(
      state,
      { payload }: PayloadAction<{ type: 'add' | 'set'; pendingTransferRequests: number }>,
    ) {
      if (payload.type === 'add') state.pendingTransferRequests += payload.pendingTransferRequests;
      if (payload.type === 'set') state.pendingTransferRequests = payload.pendingTransferRequests;
    },
  },
});

export const alertsReducer = alerts.reducer;
export const { updateAppAlerts, updatePendingTransferRequests } = alerts.actions;
