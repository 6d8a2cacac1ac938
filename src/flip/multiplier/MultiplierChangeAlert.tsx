import { useState } from 'react';
import Animated from 'react-native-reanimated';
import { createStyles, useAppSelector, useTimeout } from '../../core';
import { PictureBackground, Translation, useReadOut } from '../../ui';

const SHOWN_TIME = 2000;

function Banner({ multiplier, onEnd }: { multiplier: number; onEnd: () => void }) {
  const styles = useStyles();
  useTimeout(onEnd, SHOWN_TIME);
  return (
    <Animated.View {...useReadOut(multiplier)} style={[styles.banner, FLASH]} pointerEvents="none">
      <PictureBackground name="bg_multiplier_change_alert" resizeMode="stretch" style={styles.picture}>
        <Translation textStyles={styles.text} values={{ multiplier }} numberOfLines={1} adjustsFontSizeToFit>
          ALL WINS X#multiplier#
        </Translation>
      </PictureBackground>
    </Animated.View>
  );
}

/** A banner that flashes when the multiplier has changed; further changes appear in the same banner. */
export function MultiplierChangeAlert() {
  const multiplier = useAppSelector(({ common }) => common.multiplier);
  const [announced, setAnnounced] = useState(multiplier);
  const [isShown, setIsShown] = useState(false);
  if (multiplier !== announced) {
    setAnnounced(multiplier);
    setIsShown(true);
  }
  return isShown && <Banner multiplier={multiplier} onEnd={() => setIsShown(false)} />;
}

const FLASH = {
  animationName: {
    from: { opacity: 0, transform: [{ scale: 0.5 }] },
    '20%': { transform: [{ scale: 1 }] },
    '50%': { opacity: 1 },
    '90%': { opacity: 1 },
    to: { opacity: 0, transform: [{ scale: 1 }] },
  },
  animationDuration: SHOWN_TIME,
  animationFillMode: 'forwards',
} as const;

const useStyles = createStyles(({ vspt, text }) => ({
  banner: { position: 'absolute', zIndex: 100, top: '-65%', width: '100%', alignItems: 'center' },
  picture: {
    width: '83%',
    aspectRatio: 452 / 87,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: vspt(3),
  },
  text: { ...text.h3small, maxWidth: '80%' },
}));
