import { flagFiles } from '../../assets/flags';

const FOLDER = 'flags/';
export type FlagUri = `${typeof FOLDER}${string}`;
const UNKNOWN = 'un';

/** The name of a country's flag, for every property that takes a picture's name. */
export const flagUri = (countryCode?: string | null): FlagUri => `${FOLDER}${(countryCode || UNKNOWN).toLowerCase()}`;

const files = new Map<string, number>(Object.entries(flagFiles));

export const flagSource = (name: string) =>
  name.startsWith(FOLDER) ? files.get(name.slice(FOLDER.length)) : undefined;
