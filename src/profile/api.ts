import { get, post } from '../core';
import type { UserDetailsBody } from '../protocol';

export const getUserDetails = () => get('user/details');

/** A new name, a new avatar, or both. */
export const saveUserDetails = (details: UserDetailsBody) => post('user/details', details);
