import { pictureUri } from './pictureUri';

/** Browsers would load these pictures only when they are first shown. */
export const preloadPictures = async (names: readonly string[]) => {
  await Promise.all(
    names.map(async (name) => {
      const image = new Image();
      image.src = pictureUri(name) ?? name;
      await image.decode().catch(() => undefined);
    }),
  );
};
