import { StyleSheet } from 'react-native';
import { imageLayer, keys, Lottie, lottieDocument } from './lottie';

/** A light that sweeps over a button every five seconds; the mask is a picture of the button's shape. */
export const buttonGlow = (
  mask: 'Mask_Collect_Button' | 'Mask_Attack_Button_Matchplay',
  [width, height]: readonly [width: number, height: number],
) =>
  lottieDocument({
    name: mask,
    version: '5.9.2',
    size: [width, height],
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
      imageLayer(mask, [width, height], {
        name: `${mask}.png`,
        matted: 'inside',
        position: [width / 2, height / 2, 0],
      }),
    ],
  });

const glow = buttonGlow('Mask_Collect_Button', [317, 125]);

export function ButtonGlow({ speed = 1 }: { speed?: number }) {
  return <Lottie document={glow} autoPlay loop speed={speed} resizeMode="cover" style={StyleSheet.absoluteFill} />;
}
