import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** Excluded from backups to other phones, and readable while the phone is locked, since a message may start the game then. */
const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

export const getSecret = (key: string): Promise<string | null> => getItemAsync(key);
export const setSecret = (key: string, value: string): Promise<void> => setItemAsync(key, value, options);
export const removeSecret = (key: string): Promise<void> => deleteItemAsync(key);
