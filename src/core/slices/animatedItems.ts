import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RewardType } from '../../protocol';
import { idsByTime } from '../utilities/ids';

/** A rectangle in points of the game's frame. */
export interface Layout {
  pageX: number;
  pageY: number;
  width: number;
  height: number;
}

export type AnimatedItemType = RewardType | 'level' | 'block' | 'homePossession' | 'awayPossession';

export interface AnimatedItem {
  id: number;
  type: AnimatedItemType;
  /** Copies that fly: at most seven, which is also the default. */
  amount?: number;
  /** The flight starts inside a modal and is drawn above it. */
  inModal?: boolean;
}

const nowhere: Layout = { pageX: 0, pageY: 0, width: 0, height: 0 };

const layouts = {
  blockItemLayout: nowhere,
  hardCurrencyItemLayout: nowhere,
  energyItemLayout: nowhere,
  shieldsItemLayout: nowhere,
  skillItemLayout: nowhere,
  levelItemLayout: nowhere,
  homePossessionItemLayout: nowhere,
  awayPossessionItemLayout: nowhere,
  triggerItemLayout: nowhere,
};

export type LayoutKey = keyof typeof layouts;

const initialState = { items: [] as AnimatedItem[], ...layouts };

const nextId = idsByTime();

const animatedItems = createSlice({
  name: 'animatedItems',
  initialState,
  reducers: {
    setAnimatedItemLayout(state, { payload }: PayloadAction<{ key: LayoutKey; layout?: Partial<Layout> | null }>) {
      const { pageX, pageY, width, height } = payload.layout ?? {};
      if (pageX === undefined || pageY === undefined || width === undefined || height === undefined) return;
      state[payload.key] = { pageX, pageY, width, height };
    },
    addAnimatedItems: {
      prepare: (item: Omit<AnimatedItem, 'id'>) => ({ payload: { ...item, id: nextId() } }),
      reducer(state, { payload }: PayloadAction<AnimatedItem>) {
        state.items.push(payload);
      },
    },
    removeAnimatedItems(state, { payload }: PayloadAction<number>) {
      state.items = state.items.filter(({ id }) => id !== payload);
    },
  },
});

export const animatedItemsReducer = animatedItems.reducer;
export const { setAnimatedItemLayout, addAnimatedItems, removeAnimatedItems } = animatedItems.actions;
