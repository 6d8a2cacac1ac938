import type { LottieDocument } from './document';

/**
 * The document as every player can show it: pictures named by their address, and without the layers whose picture is
 * missing, on which players stop loading.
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
    // What an empty matte cuts has nothing left to show.
    const cutAway = layer.tt === 1 && above !== undefined && isEmpty(above);
    if (!isEmpty(layer) && !cutAway) return [layer];
    // Layers that hang on this one keep their place.
    const { refId, shapes, td, tt, ...rest } = layer;
    const isParent = all.some(({ parent }) => parent === layer.ind);
    return isParent ? [{ ...rest, ty: 3 as const }] : [];
  });
  return { ...document, assets, layers };
};
