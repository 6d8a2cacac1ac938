import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

export const getSecret = (key: string): Promise<string | null> => getItemAsync(key);
export const setSecret = (key: string, value: string): Promise<void> => setItemAsync(key, value);
export const removeSecret = (key: string): Promise<void> => deleteItemAsync(key);
