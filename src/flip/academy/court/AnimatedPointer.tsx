import { createStyles, objectiveOf, useAppSelector } from '../../../core';
import { easeInOut, imageLayer, keys, lottieDocument, PictureMotion } from '../../../ui';

const REST = 146;
const TOP = 84;

const arrowPointer = lottieDocument({
  name: 'Arrow_Player',
  size: [62, 150],
  frames: [0, 30],
  layers: [
    imageLayer('Arrow_Player', [62, 80], {
      name: 'Arrow_Player.png',
      anchor: [31, 80, 0],
      position: keys([0, [31, REST, 0], easeInOut], [15, [31, TOP, 0], easeInOut], [25, [31, REST, 0]]),
      scale: keys(
        [0, [100, 88, 100], easeInOut],
        [15, [100, 100, 100], easeInOut],
        [25, [100, 96, 100]],
        [30, [100, 88, 100]],
      ),
    }),
  ],
});

/** Points at the player's figure until he has read the explanation of the race. */
export function AnimatedPointer() {
  const styles = useStyles();
  const isHidden = useAppSelector(({ userAccount, guidedFtue }) => {
    const objective = objectiveOf(userAccount.academyLevel);
    return objective !== undefined && guidedFtue.steps[objective];
  });
  if (isHidden) return null;
  return <PictureMotion document={arrowPointer} autoPlay loop explains resizeMode="cover" style={styles.pointer} />;
}

const useStyles = createStyles(({ vspt }) => ({
  pointer: { position: 'absolute', top: -vspt(20), alignSelf: 'center', height: vspt(27), aspectRatio: 62 / 150 },
}));
