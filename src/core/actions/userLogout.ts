import { createAction } from '@reduxjs/toolkit';

/** Leaves nothing of the player in the store. */
export const userLogout = createAction('user_logout');
