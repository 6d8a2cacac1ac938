import { View } from 'react-native';
import { createStyles } from '../../core';
import { easeIn, easeInOut, easeOut, imageLayer, keys, lottieDocument, PictureMotion } from '../../ui';

const FLOOR = 138;
const TOP = 52;
const LANDS = 11;
const RESTS = 21;

const ballAnimation = lottieDocument({
  name: 'Bouncing_Ball_Matchplay_Animation',
  size: [50, 155],
  frames: [0, 30],
  rate: 29.97,
  layers: [
    imageLayer('Icon_Shoot_Completed', [230, 230], {
      name: 'Icon_Shoot_Completed.png',
      // Anchored at its lowest point, so that it is squashed from above.
      anchor: [115, 230, 0],
      position: keys(
        [0, [25, TOP, 0], easeIn],
        [LANDS, [25, FLOOR, 0], 'hold'],
        [LANDS + 2, [25, FLOOR, 0], easeOut],
        [RESTS, [25, TOP, 0], easeOut],
        [25, [25, TOP - 4, 0], easeInOut],
        [30, [25, TOP, 0]],
      ),
      scale: keys(
        [LANDS - 1, [18.5, 20.5, 100]],
        [LANDS + 1, [22.5, 15.5, 100]],
        [15, [19.5, 19.5, 100]],
        [30, [19.5, 19.5, 100]],
      ),
      rotation: keys([0, -12, easeInOut], [15, 12, easeInOut], [30, -12]),
    }),
    imageLayer('Shadow', [67, 18], {
      name: 'Shadow.png',
      position: [25, FLOOR + 2, 0],
      scale: keys([0, [35, 35, 100]], [LANDS, [70, 70, 100]], [RESTS, [35, 35, 100]]),
      opacity: keys([0, 45], [LANDS - 1, 60], [LANDS, 100], [RESTS, 45]),
    }),
  ],
});

/** Beside a figure on a court, on its left for the away team. */
export function BouncingBall({ isAwayTeam = false }: { isAwayTeam?: boolean }) {
  const styles = useStyles();
  return (
    <View style={[styles.place, isAwayTeam ? styles.left : styles.right]}>
      <PictureMotion document={ballAnimation} autoPlay loop style={styles.ball} />
    </View>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  place: {
    position: 'absolute',
    top: 0,
    bottom: -vspt(1),
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  // Its middle is the figure's edge.
  left: { left: -vspt(13) },
  right: { right: -vspt(13) },
  ball: { width: vspt(26), height: vspt(26) },
}));
