import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { createStyles } from '../core';
import { hairline, Layered, LinearGradient } from '../ui';

interface Box {
  children?: ReactNode;
}

export function TopContainer({ children }: Box) {
  return <View style={fixed.top}>{children}</View>;
}

export function BottomContainer({ children }: Box) {
  return (
    <LinearGradient colors={['rgb(42,44,58)', 'rgb(27,28,36)']} style={fixed.bottom}>
      {children}
    </LinearGradient>
  );
}

export function OutcomeBarContainer({ children }: Box) {
  const styles = useStyles();
  return <View style={styles.bar}>{children}</View>;
}

/** In front of its neighbours, since a jackpot is larger than the cards. */
export function CardsContainer({ children }: Box) {
  return <View style={fixed.cards}>{children}</View>;
}

export function FlipButtonContainer({ children }: Box) {
  const styles = useStyles();
  return <View style={styles.button}>{children}</View>;
}

/** Beside the outcome box; on its left the tiles stand next to the box. */
export function BonusContainer({ leftContainer = false, children }: Box & { leftContainer?: boolean }) {
  return <View style={[fixed.bonus, leftContainer && fixed.leftBonus]}>{children}</View>;
}

const BORDERS = {
  grey: 'rgb(128, 145, 167)',
  orange: 'rgb(255, 161, 95)',
  blue: 'rgb(0, 198, 255)',
};

const FACE = {
  colors: ['rgb(32,33,41)', 'rgb(50,51,61)', 'rgb(67,68,80)'],
  locations: [0, 0.53, 1],
} as const;

interface OutcomeContainerProps extends Box {
  propStyles?: StyleProp<ViewStyle>;
  bottomBorderColor?: keyof typeof BORDERS;
}

/** The box that shows the outcome of a flip; the tiles beside it share its look. */
export function OutcomeContainer({ propStyles, bottomBorderColor = 'grey', children }: OutcomeContainerProps) {
  const styles = useStyles();
  const edge = { color: BORDERS[bottomBorderColor], style: styles.edge };
  return (
    <View style={[styles.outcome, propStyles]}>
      <Layered edges={[edge]} face={FACE} faceStyle={styles.face}>
        {children}
      </Layered>
    </View>
  );
}

const fixed = StyleSheet.create({
  top: { width: '100%', height: '52.6%', overflow: 'hidden' },
  bottom: { flex: 1, width: '100%' },
  cards: { zIndex: 10, flex: 1, width: '100%', justifyContent: 'center' },
  bonus: { flex: 1, flexDirection: 'row', alignItems: 'center', height: '100%' },
  leftBonus: { justifyContent: 'flex-end' },
});

const useStyles = createStyles(({ vspt }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: vspt(28),
    marginHorizontal: '3%',
  },
  button: {
    zIndex: 11,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    width: '94%',
    height: vspt(42),
  },
  outcome: {
    width: '41%',
    height: vspt(21),
    borderWidth: 2 * hairline,
    borderColor: 'black',
    borderRadius: vspt(3),
    overflow: 'hidden',
  },
  edge: { borderRadius: vspt(3), paddingBottom: hairline },
  face: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: vspt(3),
    overflow: 'hidden',
  },
}));
