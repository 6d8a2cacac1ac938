import { get, post } from '../core';
import type { PostBody } from '../protocol';

export const getHistory = (userId: number) => get(`users/${userId}/history`);
export const getCareer = (userId: number) => get(`users/${userId}/career`);

export const getUserDetails = () => get('user/details');

export const changeLanguage = (lang: string) => post('user/change-language', { lang });

export const scheduleDeletion = () => post('user/schedule-delete-account');
export const cancelDeletion = () => post('user/cancel-delete-account');

export type Report = PostBody<'reports'>;
export const sendReport = (report: Report) => post('reports', report);
export const collectUserGift = (giftId: number) => post('user/user-gift', { giftId });
export const sendRating = (stars: number) => post('user/app-rating', { stars });

export const getFriends = () => get('friends');
export const syncWithFacebook = (token: PostBody<'user/facebook-sync'>) => post('user/facebook-sync', token);
/** The server asks Facebook for the player's friends. */
export const syncFriends = () => post('user/sync-facebook-friends');
