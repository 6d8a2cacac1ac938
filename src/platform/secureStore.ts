import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** Secrets do not travel to another phone in a backup; a message may wake the game while this one is locked. */
const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

export const getSecret = (key: string): Promise<string | null> => getItemAsync(key);
export const setSecret = (key: string, value: string): Promise<void> => setItemAsync(key, value, options);
export const removeSecret = (key: string): Promise<void> => deleteItemAsync(key);
