import { Platform, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { imageLayer, keys, Lottie, lottieDocument, type LottieProps, PictureMotion } from './lottie';

/** The masks are pictures of the buttons' shapes. */
const glowOn = (mask: 'Mask_Collect_Button' | 'Mask_Attack_Button_Matchplay', size: readonly [number, number]) =>
  lottieDocument({
    name: mask,
    version: '5.9.2',
    size,
    frames: [0, 150],
    layers: [
      imageLayer(`${mask}/Glow`, [192, 144], {
        name: 'Glow.png',
        isMatte: true,
        opacity: 95,
        position: keys(
          [20, [-95, 68.5, 0], [0.167, 0.167, 0.833, 0.833], { to: [97.167, 0, 0], ti: [-97.167, 0, 0] }],
          [40, [488, 68.5, 0]],
        ),
      }),
      imageLayer(mask, size, { name: `${mask}.png`, matted: 'inside', position: [size[0] / 2, size[1] / 2, 0] }),
    ],
  });

const GLOWS = {
  collect: glowOn('Mask_Collect_Button', [317, 125]),
  flip: glowOn('Mask_Attack_Button_Matchplay', [390, 137]),
};

/** On phones only Lottie supports masks. In a browser Lottie would repaint all the time, even while nothing is visible. */
const Player = Platform.OS === 'web' ? PictureMotion : Lottie;

interface ButtonGlowProps extends Pick<LottieProps, 'speed'> {
  button?: keyof typeof GLOWS;
  style?: StyleProp<ViewStyle>;
}

/** A light that sweeps over a button every five seconds. */
export function ButtonGlow({ button = 'collect', speed = 1, style = StyleSheet.absoluteFill }: ButtonGlowProps) {
  return <Player document={GLOWS[button]} autoPlay loop speed={speed} resizeMode="cover" style={style} />;
}
