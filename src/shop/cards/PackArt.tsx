import { View } from 'react-native';
import { createStyles, type PictureName, useScale } from '../../core';
import { Picture } from '../../ui';

/** A pack's picture and its height in vertical design units. */
export type PackPicture = readonly [name: PictureName, height: number];

/** In the middle of what its card has left; a size that only a later version of the game knows shows nothing. */
export function PackArt({ picture }: { picture?: PackPicture }) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={styles.place}>{picture && <Picture name={picture[0]} style={{ height: vspt(picture[1]) }} />}</View>
  );
}

const useStyles = createStyles(() => ({ place: { flex: 1, alignItems: 'center', justifyContent: 'center' } }));
