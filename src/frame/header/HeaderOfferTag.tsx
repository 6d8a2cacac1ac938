import { createStyles, useScale } from '../../core';
import { ImageIcon } from '../../ui';
import { useHasOffer } from './offers';

export function HeaderOfferTag({ headerItem }: { headerItem: 'energy' | 'hardCurrency' }) {
  const styles = useStyles();
  const { vspt } = useScale();
  return useHasOffer(headerItem) && <ImageIcon type="HEADER_OFFER_TAG" height={vspt(7)} propStyles={styles.tag} />;
}

const useStyles = createStyles(({ vspt }) => ({ tag: { position: 'absolute', top: 0, left: -vspt(5), zIndex: 1 } }));
