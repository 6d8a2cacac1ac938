import { View } from 'react-native';
import { useScale, useTranslation } from '../../core';
import { ImageIcon } from '../../ui';

/** The mark beside the captain's name. Its height is in vertical design units. */
export function CaptainTag({ height }: { height: number }) {
  const { vspt } = useScale();
  const label = useTranslation('Captain');
  return (
    <View role="img" aria-label={label}>
      <ImageIcon type="CAPTAIN_TAG" height={vspt(height)} />
    </View>
  );
}
