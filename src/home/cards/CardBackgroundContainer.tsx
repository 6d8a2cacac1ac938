import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { COMMON_GRADIENT_COLORS, createStyles } from '../../core';
import { hairline, Layered, PictureBackground } from '../../ui';
import { homeSizes } from '../homeSizes';

const RIM = [{ color: 'rgba(255, 255, 255, 0.48)', style: { paddingTop: hairline } }];

interface CardBackgroundContainerProps {
  propStyles?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The frame of one academy, match or training. */
export function CardBackgroundContainer({ propStyles, children }: CardBackgroundContainerProps) {
  const styles = useStyles();
  return (
    <View style={[styles.row, propStyles]}>
      <View style={styles.card}>
        <Layered edges={RIM} face={COMMON_GRADIENT_COLORS}>
          <PictureBackground name="bg_card_texture" style={styles.content}>
            {children}
          </PictureBackground>
        </Layered>
      </View>
    </View>
  );
}

const useStyles = createStyles((scale) => {
  const { CARD_HEIGHT, SCROLL_STEP } = homeSizes(scale);
  return {
    row: { width: '100%', height: SCROLL_STEP, paddingHorizontal: '4.25%' },
    card: {
      height: CARD_HEIGHT,
      borderWidth: hairline,
      borderColor: 'black',
      borderRadius: scale.vspt(2),
      overflow: 'hidden',
    },
    content: { flex: 1 },
  };
});
