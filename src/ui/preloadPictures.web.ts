import { isKept, keepPicture } from './keptPictures';
import { pictureUri } from './pictureUri';

/** Browsers would load these pictures only when they are first shown. */
export const preloadPictures = async (names: readonly string[]) => {
  const addresses = new Set(names.map((name) => pictureUri(name) ?? name));
  await Promise.all(
    [...addresses].map(async (address) => {
      if (isKept(address)) return;
      const image = new Image();
      image.src = address;
      await image.decode().then(
        () => keepPicture(image),
        () => undefined,
      );
    }),
  );
};
