import { use } from 'react';
import { Unseen } from '../../core';

/** Endless animations rest on a covered page. The others go on: somebody may wait for their end. */
export const useIsResting = (loop: boolean) => use(Unseen) && loop;
