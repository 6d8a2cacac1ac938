/** A browser forgets the game's pictures once they have left the page: back on it, they would be missing for a moment. */
const kept = new Map<string, Node>();

export const keepPicture = (image: HTMLImageElement) => {
  if (image.src.startsWith(location.origin) && !kept.has(image.src)) kept.set(image.src, image.cloneNode());
};

/** Such a picture costs so little time that it can appear together with what surrounds it. */
export const isKept = (address: string) => kept.has(new URL(address, location.href).href);
