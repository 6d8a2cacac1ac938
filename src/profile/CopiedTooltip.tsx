import { useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { createStyles } from '../core';
import { hairline, Translation } from '../ui';

const FADE = 300;
const SHOWN = 3000;
const LIFE = 2 * FADE + SHOWN;

const fade: CSSAnimationProperties = {
  animationName: { from: { opacity: 0 }, '8.333%': { opacity: 1 }, '91.667%': { opacity: 1 }, to: { opacity: 0 } },
  animationDuration: LIFE,
  animationTimingFunction: 'linear',
};

/** Calls `onAnimationEnd` once it has faded out. */
function CopiedTooltip({ onAnimationEnd }: { onAnimationEnd: () => void }) {
  const styles = useStyles();
  useEffect(() => {
    const timeout = setTimeout(onAnimationEnd, LIFE);
    return () => clearTimeout(timeout);
  }, [onAnimationEnd]);
  return (
    <Animated.View style={[styles.tooltip, fade]}>
      <View style={styles.arrow} />
      <View style={styles.bubble} accessibilityLiveRegion="polite">
        <Translation textStyles={styles.copied}>Copied</Translation>
      </View>
    </Animated.View>
  );
}

/** A tooltip that appears above its button after copying. */
export function useCopiedTooltip() {
  const [isCopied, setIsCopied] = useState(false);
  const [hide] = useState(() => () => setIsCopied(false));
  return { tellCopied: () => setIsCopied(true), tooltip: isCopied && <CopiedTooltip onAnimationEnd={hide} /> };
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  tooltip: {
    position: 'absolute',
    bottom: '100%',
    marginBottom: vspt(4),
    width: hspt(116),
    alignItems: 'center',
    opacity: 0,
    pointerEvents: 'none',
  },
  bubble: {
    width: '100%',
    paddingVertical: vspt(2),
    borderWidth: 2 * hairline,
    borderColor: 'black',
    borderRadius: vspt(2),
    backgroundColor: 'white',
  },
  arrow: {
    position: 'absolute',
    bottom: -vspt(1.5),
    width: vspt(4),
    height: vspt(4),
    borderWidth: 2 * hairline,
    borderColor: 'black',
    backgroundColor: 'white',
    transform: [{ rotate: '45deg' }],
  },
  copied: { ...text.p8, color: 'black' },
}));
