import { creator } from './creator';

/** Leaves nothing of the player in the store. */
export const userLogout = creator('user_logout');
