import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { COMMON_GRADIENT_COLORS, createStyles, useScale } from '../../core';
import {
  BTN_COLORS,
  hairline,
  ImageIcon,
  Layered,
  LinearGradient,
  SteelLight,
  Touchable,
  withCollectTriggerLayout,
} from '../../ui';
import { MVP_REWARD_CARD_HEIGHT } from '../ladder/sizes';

interface Pressable {
  /** The card's content for screen readers. */
  label: string;
  onPress?: () => unknown;
  children: ReactNode;
}

interface RewardContainerProps extends Pressable {
  passRequired?: boolean;
  type?: 'active' | 'disabled';
}

/** The golden lower edge of cards that need the MVP pass. */
export const PASS_EDGE = { colors: ['black', 'black', 'rgb(213, 190, 36)'], locations: [0, 0.2, 1] } as const;
const BLACK_EDGE = { colors: ['black', 'black'] } as const;

/** A card whose reward cannot be collected now; without `onPress` it is not a button. */
export function RewardContainer({
  passRequired = false,
  type = 'active',
  label,
  onPress,
  children,
}: RewardContainerProps) {
  const styles = useStyles();
  const face = type === 'disabled' ? BTN_COLORS.disabled.background : COMMON_GRADIENT_COLORS;
  return (
    <Touchable label={label} disabled={!onPress} onPress={onPress} style={styles.card}>
      <LinearGradient {...(passRequired ? PASS_EDGE : BLACK_EDGE)} style={styles.edge}>
        <LinearGradient {...face} style={styles.face}>
          {type === 'active' && <SteelLight />}
          {children}
        </LinearGradient>
      </LinearGradient>
    </Touchable>
  );
}

const GREEN = BTN_COLORS.green.borders;
const GREEN_EDGES = [
  { color: 'black', style: { padding: hairline } },
  { color: GREEN.bottom, style: { paddingBottom: 4 * hairline } },
  { color: GREEN.top, style: { paddingTop: 2 * hairline } },
];

/** The background of a card whose reward can be collected. */
export function RewardActiveContainer({ type = 'active', children }: Pick<RewardContainerProps, 'type' | 'children'>) {
  const { background } = BTN_COLORS[type === 'disabled' ? 'disabled' : 'green'];
  return (
    <Layered edges={GREEN_EDGES} face={background}>
      {children}
    </Layered>
  );
}

/** A button from which the collected rewards fly. */
export const MvpCardButton = withCollectTriggerLayout(
  ({ label, onPress, itemRef, children }: Pressable & { itemRef?: Ref<View> }) => (
    <Touchable ref={itemRef} label={label} onPress={onPress} style={useStyles().card}>
      {children}
    </Touchable>
  ),
);

const RUNNING = {
  colors: ['rgb(49, 53, 101)', 'rgb(10, 144, 117)', 'rgb(10, 103, 132)'],
  locations: [0, 0.5, 1],
  start: { x: 0, y: 0.5 },
  end: { x: 1, y: 0.5 },
} as const;

/** The background of an active booster. */
export function BoosterActiveContainer({ label, children }: Omit<Pressable, 'onPress'>) {
  const styles = useStyles();
  return (
    <View accessible aria-label={label} style={[styles.card, styles.running]}>
      <LinearGradient {...RUNNING} style={styles.runningFace} />
      {children}
    </View>
  );
}

interface PassIconProps {
  hasMvpPass: boolean;
  /** The mark of a collectable reward is in the same corner, so the icon moves. */
  hasAlert?: boolean;
}

/** Marks a card that needs the MVP pass. */
export function PassIcon({ hasMvpPass, hasAlert = false }: PassIconProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={[styles.pass, hasAlert && styles.lower]}>
      <ImageIcon type={hasMvpPass ? 'MVP_PASS' : 'MVP_PASS_LOCKED'} height={vspt(hasMvpPass ? 14 : 12)} />
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => {
  const radius = vspt(2);
  return {
    card: { width: hspt(136), height: vspt(MVP_REWARD_CARD_HEIGHT), borderRadius: radius, overflow: 'hidden' },
    edge: { flex: 1, padding: hairline, borderRadius: radius },
    face: {
      flex: 1,
      flexDirection: 'row',
      justifyContent: 'space-between',
      borderWidth: hairline,
      borderColor: 'rgba(172, 172, 172, 0.25)',
      borderRadius: radius - hairline,
      overflow: 'hidden',
    },
    running: { borderWidth: hairline, borderColor: 'rgba(172, 172, 172, 0.6)' },
    runningFace: { ...StyleSheet.absoluteFill, width: '150%' },
    // Lets presses through to the card.
    pass: { position: 'absolute', top: vspt(1), right: hspt(3), zIndex: 2, pointerEvents: 'none' },
    lower: { top: vspt(15) },
  };
});
