import { createStyles } from '../../core';
import { easeInOut, imageLayer, keys, lottieDocument, PictureMotion } from '../../ui';

const HAND = [150, 223] as const;
const ARROW = [132, 300] as const;

const arrowSlide = lottieDocument({
  name: 'Swipe_Down_Hand',
  size: [500, 500],
  frames: [0, 50],
  layers: [
    imageLayer('Icon_Hand', HAND, {
      name: 'Icon_Hand.png',
      position: keys([5, [318, 130, 0], easeInOut], [25, [318, 300, 0]]),
      rotation: keys([5, -8, easeInOut], [25, -24]),
      opacity: keys([0, 0], [5, 100], [25, 100], [30, 0]),
    }),
    imageLayer('Arrow', ARROW, {
      name: 'Arrow.png',
      anchor: [ARROW[0] / 2, 0, 0],
      position: [195, 10, 0],
      scale: keys(
        [5, [80, 30, 100], easeInOut],
        [25, [80, 100, 100]],
        [30, [80, 100, 100], easeInOut],
        [37, [80, 30, 100]],
      ),
    }),
  ],
});

/** A hand that swipes down, over and over. */
export function AnimatedSlide() {
  return <PictureMotion document={arrowSlide} autoPlay loop explains resizeMode="cover" style={useStyles().box} />;
}

const useStyles = createStyles(({ vspt }) => ({
  box: { height: vspt(90), aspectRatio: 1, marginTop: vspt(5), alignSelf: 'center' },
}));
