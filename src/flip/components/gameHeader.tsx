import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COMMON_GRADIENT_COLORS, createStyles } from '../../core';
import { hairline, LinearGradient, Picture, SteelLight, Touchable } from '../../ui';

interface TrainingHeaderCourtNumberContainerProps {
  contentContainerStyles?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Says on which court the player is. */
export function TrainingHeaderCourtNumberContainer({
  contentContainerStyles,
  children,
}: TrainingHeaderCourtNumberContainerProps) {
  const styles = useStyles();
  return (
    <View style={styles.badge}>
      <LinearGradient {...COMMON_GRADIENT_COLORS} style={StyleSheet.absoluteFill} />
      <Picture name="bg_card_texture" resizeMode="cover" style={fixed.texture} />
      <SteelLight isLeading />
      <View style={[styles.content, contentContainerStyles]}>{children}</View>
    </View>
  );
}

interface TrainingHeaderRankingButtonLayoutProps {
  isDisabled?: boolean;
  onPress: () => unknown;
}

export function TrainingHeaderRankingButtonLayout({
  isDisabled = false,
  onPress,
}: TrainingHeaderRankingButtonLayoutProps) {
  const styles = useStyles();
  return (
    <Touchable label="Ranking" disabled={isDisabled} onPress={onPress} hitSlop={8} style={styles.ranking}>
      <Picture name={isDisabled ? 'btn_bulls_eye_disabled' : 'btn_bulls_eye'} style={fixed.whole} />
    </Touchable>
  );
}

const fixed = StyleSheet.create({
  texture: { position: 'absolute', width: '160%', height: '100%' },
  whole: { width: '100%', height: '100%' },
});

const useStyles = createStyles(({ vspt, hspt }) => ({
  badge: {
    width: '58%',
    height: vspt(21),
    overflow: 'hidden',
    borderWidth: 2 * hairline,
    borderColor: 'black',
    borderRadius: vspt(3),
  },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
    borderRadius: vspt(3),
  },
  ranking: { position: 'absolute', top: vspt(5), right: hspt(14), width: vspt(14), height: vspt(14) },
}));
