import { pictureUri } from './pictureUri';

/** For pictures that the browser would begin to load when they are first seen. */
export const preloadPictures = async (names: readonly string[]) => {
  await Promise.all(
    names.map(async (name) => {
      const image = new Image();
      image.src = pictureUri(name) ?? name;
      await image.decode().catch(() => undefined);
    }),
  );
};
