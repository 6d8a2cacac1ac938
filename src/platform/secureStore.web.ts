import { storagePrefix } from './playerOfWindow';

// Kept apart from the plain store, whose keys a log-out lists and removes.
const nameOf = (key: string) => `secret.${storagePrefix}${key}`;

export const getSecret = async (key: string) => window.localStorage.getItem(nameOf(key));
export const setSecret = async (key: string, value: string) => window.localStorage.setItem(nameOf(key), value);
export const removeSecret = async (key: string) => window.localStorage.removeItem(nameOf(key));
