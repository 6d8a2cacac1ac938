import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { setterOf } from '../core/slices/setters';
import { stamped, type Stamped } from '../core/slices/stamped';
import type { Announcement, NewsEvent } from '../protocol';

export interface News {
  /** Newest first, with the kinds that are not shown. */
  events: Stamped<NewsEvent>[];
  isLoading: boolean;
  /** Index of the last new event in the shown list; negative for none. */
  firstUnreadIndex: number;
  isCollecting: boolean;
  /** The announcement whose page is open. */
  announcement: Announcement | null;
}

const initialState: News = {
  events: [],
  isLoading: true,
  firstUnreadIndex: -1,
  isCollecting: false,
  announcement: null,
};

const set = setterOf<News>();

const news = createSlice({
  name: 'modalNews',
  initialState,
  reducers: {
    setNewsEvents(state, { payload }: PayloadAction<NewsEvent[]>) {
      const now = Date.now();
      state.events = payload.map((event) => stamped(event, now));
      state.isLoading = false;
    },
    setNewsAnnouncement: set('announcement'),
    updateCollectedEvent(state, { payload }: PayloadAction<number>) {
      const event = state.events.find(({ id }) => id === payload);
      if (event) event.collected = true;
    },
    updateNewsFirstUnreadIndex: set('firstUnreadIndex'),
    toggleNewsIsCollecting: set('isCollecting'),
    resetModalNewsReducer: () => initialState,
  },
});

export const newsReducer = news.reducer;
export const {
  setNewsEvents,
  setNewsAnnouncement,
  updateCollectedEvent,
  updateNewsFirstUnreadIndex,
  toggleNewsIsCollecting,
  resetModalNewsReducer,
} = news.actions;
