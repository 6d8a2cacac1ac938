import type { LottieDocument } from './document';

/**
 * Prepares a document for any player: names of pictures become URLs, and layers whose picture is missing are removed, since
 * players would never finish loading.
 */
export const prepareDocument = (
  document: LottieDocument,
  addressOf: (picture: string) => string | undefined,
): LottieDocument => {
  const assets = document.assets.flatMap((asset) => {
    const address = asset.e ? asset.p : addressOf(asset.p);
    return address ? [{ ...asset, u: '', p: address, e: 1 as const }] : [];
  });
  const shown = new Set(assets.map(({ id }) => id));
  const isEmpty = ({ ty, refId = '' }: LottieDocument['layers'][number]) => ty === 2 && !shown.has(refId);
  const layers = document.layers.flatMap((layer, index, all) => {
    const above = all[index - 1];
    // A layer cut by an empty matte is empty too.
    const cutAway = layer.tt === 1 && above !== undefined && isEmpty(above);
    if (!isEmpty(layer) && !cutAway) return [layer];
    // A parent stays without its picture, since other layers move with it.
    const { refId, shapes, td, tt, ...rest } = layer;
    const isParent = all.some(({ parent }) => parent === layer.ind);
    return isParent ? [{ ...rest, ty: 3 as const }] : [];
  });
  return { ...document, assets, layers };
};
