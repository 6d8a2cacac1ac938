/** Phones have the pictures at hand. */
export const preloadPictures: (names: readonly string[]) => Promise<void> = async () => undefined;
