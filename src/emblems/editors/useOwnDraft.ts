import type { UnknownAction } from '@reduxjs/toolkit';
import { use, useLayoutEffect, useRef } from 'react';
import { dispatch, readState, Unseen } from '../../core';
import type { RootState } from '../../store';

/**
 * All pages with an editor share its state in the store. One that was covered by another modal gets back what the player has left
 * in it. Both functions must stay the same.
 */
export const useOwnDraft = <Draft>(read: (state: RootState) => Draft, restore: (draft: Draft) => UnknownAction) => {
  const isUnseen = use(Unseen);
  const left = useRef<Draft>(undefined);
  useLayoutEffect(() => {
    if (isUnseen) return undefined;
    if (left.current && left.current !== read(readState())) dispatch(restore(left.current));
    return () => {
      left.current = read(readState());
    };
  }, [isUnseen, read, restore]);
};
