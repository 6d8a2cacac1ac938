import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** Excluded from backups to other phones, and readable while the phone is locked, since a message may start the game then. */
const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

const RETRY_DELAY = 300;

/** Tried again once: a busy phone sometimes fails to read it, and the player would have to sign in anew. */
export const getSecret = async (key: string): Promise<string | null> => {
  try {
    return await getItemAsync(key);
  } catch {
    await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY));
    return getItemAsync(key);
  }
};

export const setSecret = (key: string, value: string): Promise<void> => setItemAsync(key, value, options);
export const removeSecret = (key: string): Promise<void> => deleteItemAsync(key);
