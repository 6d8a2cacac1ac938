/** Nothing to do on phones, where pictures are packaged. */
export const preloadPictures: (names: readonly string[]) => Promise<void> = async () => undefined;
