import { StyleSheet } from 'react-native';
import { imageLayer, keys, Lottie, lottieDocument } from './lottie';

const glow = lottieDocument({
  name: 'Mask_Collect_Button',
  version: '5.9.2',
  size: [317, 125],
  frames: [0, 150],
  layers: [
    imageLayer('Mask_Collect_Button/Glow', [192, 144], {
      name: 'Glow.png',
      isMatte: true,
      opacity: 95,
      position: keys(
        [20, [-95, 68.5, 0], [0.167, 0.167, 0.833, 0.833], { to: [97.167, 0, 0], ti: [-97.167, 0, 0] }],
        [40, [488, 68.5, 0]],
      ),
    }),
    imageLayer('Mask_Collect_Button', [317, 125], {
      name: 'Mask_Collect_Button.png',
      matted: 'inside',
      position: [158.5, 62.5, 0],
    }),
  ],
});

/** A shine that sweeps over its parent every five seconds. */
export function ButtonGlow() {
  return <Lottie document={glow} autoPlay loop resizeMode="cover" style={StyleSheet.absoluteFill} />;
}
