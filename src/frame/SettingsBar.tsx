import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COMMON_GRADIENT_COLORS, createStyles } from '../core';
import {
  Button,
  type ButtonColor,
  hairline,
  LinearGradient,
  RowLight,
  SteelFolds,
  SteelLight,
  Touchable,
  type TouchableProps,
} from '../ui';

interface SettingsBarLayoutProps extends Pick<TouchableProps, 'isChosen'> {
  /** Makes the whole bar a button. */
  onPress?: () => unknown;
  /** Red, green and blue of the light at its left end. */
  light?: string;
  children?: ReactNode;
}

/** One line of a settings page. */
export function SettingsBarLayout({ onPress, isChosen, light, children }: SettingsBarLayoutProps) {
  const styles = useStyles();
  const content = (
    <>
      {/* On iPhones a gradient clips its children, so it lies behind them. */}
      <LinearGradient {...COMMON_GRADIENT_COLORS} style={styles.ground}>
        <SteelLight isLeading={isChosen} />
        <SteelFolds />
        {light && <RowLight colour={light} width="45%" />}
      </LinearGradient>
      {children}
    </>
  );
  if (!onPress) return <View style={styles.bar}>{content}</View>;
  return (
    <Touchable onPress={onPress} isChosen={isChosen} style={styles.bar}>
      {content}
    </Touchable>
  );
}

interface SettingsBarButtonLayoutProps {
  onPress?: () => unknown;
  /** Translated. */
  info: string;
  color?: ButtonColor;
  isLoading?: boolean;
}

export function SettingsBarButtonLayout({ onPress, info, color, isLoading }: SettingsBarButtonLayoutProps) {
  const styles = useStyles();
  return (
    <Button
      onPress={onPress}
      color={color}
      isLoading={isLoading}
      propStyles={styles.button}
      captionStyles={styles.caption}
    >
      {info}
    </Button>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: vspt(30),
    marginBottom: vspt(5),
    paddingRight: hspt(17),
    borderWidth: hairline,
    borderColor: 'black',
    borderRadius: vspt(3),
    boxShadow: '0 3px 6px rgba(0, 0, 0, 0.4)',
  },
  ground: {
    ...StyleSheet.absoluteFill,
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
    borderRadius: vspt(3),
    overflow: 'hidden',
  },
  button: { width: hspt(118), height: vspt(19) },
  caption: text.h7,
}));
