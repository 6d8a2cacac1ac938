import { get, post } from '../core';
import type { UserDetailsBody } from '../protocol';

export const getHistory = (userId: number) => get(`users/${userId}/history`);
export const getCareer = (userId: number) => get(`users/${userId}/career`);

export const getUserDetails = () => get('user/details');

/** A new name, a new avatar, or both. */
export const saveUserDetails = (details: UserDetailsBody) => post('user/details', details);

export const changeLanguage = (lang: string) => post('user/change-language', { lang });
