import { createAction } from '@reduxjs/toolkit';

/** Resets all of the player's data in the store. */
export const userLogout = createAction('user_logout');
