import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyles, MATCH_REQUIRED_ACADEMY_LEVEL, useAppSelector, useHasPlainAcademy, useScale } from '../../core';
import { ButtonGlow, hairline, Picture, PictureBackground, Touchable, Translation } from '../../ui';

function HoldInfo({ isDisabled = false, isAssist = false }: { isDisabled?: boolean; isAssist?: boolean }) {
  const styles = useStyles();
  const isKnown = useAppSelector(({ userAccount }) => userAccount.academyLevel >= MATCH_REQUIRED_ACADEMY_LEVEL);
  return (
    <View style={styles.holdInfo}>
      {isKnown && (
        <Translation
          textStyles={[styles.holdText, isDisabled && styles.disabledHoldText]}
          numberOfLines={1}
          adjustsFontSizeToFit
        >
          {isAssist ? 'Hold for AutoAssist' : 'Hold for AutoAttack'}
        </Translation>
      )}
    </View>
  );
}

function DisabledButton({ buttonText }: { buttonText: string }) {
  const styles = useStyles();
  return (
    <Touchable label={buttonText} disabled>
      <PictureBackground name="flip_button_hole" resizeMode="stretch" style={styles.socket}>
        <View style={styles.face}>
          <Picture name="flip_button_disabled" resizeMode="stretch" style={styles.facePicture} />
          <View style={styles.label}>
            <Translation textStyles={[styles.text, styles.disabledText]} numberOfLines={1} adjustsFontSizeToFit>
              {buttonText}
            </Translation>
          </View>
          <HoldInfo isDisabled />
        </View>
      </PictureBackground>
    </Touchable>
  );
}

interface FlipButtonLayoutProps {
  buttonText: string;
  isDisabled: boolean;
  /** 0 up, 100 fully down. */
  depth: number;
  onPressIn: () => void;
  onPressOut: () => void;
  onPress: () => void;
}

export function FlipButtonLayout({ buttonText, isDisabled, depth, ...presses }: FlipButtonLayoutProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const isAuto = useAppSelector(({ common }) => common.autoAttackEnabled);
  const isPlain = useHasPlainAcademy();
  if (isDisabled) return <DisabledButton buttonText={buttonText} />;

  const face = !isAuto ? 'flip_button' : isPlain ? 'flip_button_disabled' : 'flip_button_pressed';
  const text = isAuto && !isPlain ? 'STOP' : buttonText;
  return (
    <Touchable label={text} activeOpacity={1} {...presses}>
      <PictureBackground name="flip_button_hole" resizeMode="stretch" style={styles.socket}>
        <Animated.View
          style={[
            styles.face,
            // Down at once, and up like a spring.
            { transform: [{ translateY: (depth / 100) * vspt(5) }], transitionDuration: depth > 0 ? 0 : 110 },
          ]}
        >
          <Picture name={face} resizeMode="stretch" style={styles.facePicture} />
          {!isAuto && <ButtonGlow button="flip" style={styles.glow} />}
          <View style={styles.label}>
            <Translation textStyles={styles.text} numberOfLines={1} adjustsFontSizeToFit>
              {text}
            </Translation>
          </View>
          <HoldInfo isAssist={buttonText === 'ASSIST'} />
        </Animated.View>
      </PictureBackground>
    </Touchable>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  socket: {
    height: vspt(23),
    aspectRatio: 401 / 142,
    justifyContent: 'flex-end',
    paddingBottom: 4 * hairline,
    paddingHorizontal: 3 * hairline,
  },
  face: {
    width: '100%',
    height: vspt(26.5),
    borderRadius: vspt(2),
    overflow: 'hidden',
    transitionProperty: 'transform',
    transitionTimingFunction: 'ease-out',
  },
  facePicture: { ...StyleSheet.absoluteFill, top: hairline, width: '100%', height: '100%' },
  glow: { position: 'absolute', left: 3 * hairline, right: 3 * hairline, top: 0, bottom: vspt(5) },
  label: { height: '80%', justifyContent: 'center', paddingHorizontal: hspt(8) },
  text: {
    ...text.h7,
    textAlign: 'center',
    textShadowColor: 'rgba(0, 0, 0, 0.5)',
    textShadowOffset: { width: 0, height: 2 * hairline },
    textShadowRadius: hairline,
  },
  disabledText: { color: 'rgb(129, 129, 129)' },
  holdInfo: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: vspt(6),
    justifyContent: 'center',
    paddingHorizontal: hspt(8),
  },
  holdText: {
    ...text.h9,
    textAlign: 'center',
    color: 'rgb(180, 111, 64)',
    // Lights the thin letters up on the dark foot.
    textShadowColor: 'rgb(255, 214, 170)',
    textShadowOffset: { width: 0, height: -hairline },
    textShadowRadius: hairline,
  },
  disabledHoldText: { color: 'rgb(78, 78, 78)', textShadowColor: 'transparent' },
}));
