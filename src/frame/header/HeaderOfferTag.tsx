import { View } from 'react-native';
import { createStyles, useScale } from '../../core';
import { ImageIcon } from '../../ui';
import { useHasOffer } from './offers';

/** In front of the counter's icon, across its edge. */
export function HeaderOfferTag({ headerItem }: { headerItem: 'energy' | 'hardCurrency' }) {
  const styles = useStyles();
  const { vspt } = useScale();
  if (!useHasOffer(headerItem)) return null;
  return (
    <View style={styles.place}>
      <ImageIcon type="HEADER_OFFER_TAG" height={vspt(7)} propStyles={styles.tag} />
    </View>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  place: { zIndex: 2, width: vspt(4), height: '100%' },
  tag: { position: 'absolute', top: 0, left: 0 },
}));
