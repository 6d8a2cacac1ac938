import { StyleSheet, View } from 'react-native';
import { imageLayer, keys, type LayerDraft, lottieDocument, PictureMotion } from '../../ui';
import { useIsUserTeamAway } from '../sides';

const [WIDTH, HEIGHT] = [1080, 212];
const LOOP = 60;
const ARROWS = 6;
/** A slide takes two loops, and the next arrow starts half a loop later: the picture is the same at both ends. */
const SLIDE = 2 * LOOP;
const STEP = LOOP / 2;

const slide = (picture: 'red_arrow' | 'blue_arrow', from: number, to: number): LayerDraft[] =>
  Array.from({ length: ARROWS }, (_, index) => {
    const begin = (index - ARROWS + 2) * STEP;
    return imageLayer(picture, [HEIGHT, HEIGHT], {
      name: `${picture}.png`,
      position: keys([begin, [from, HEIGHT / 2, 0]], [begin + SLIDE, [to, HEIGHT / 2, 0]]),
      opacity: keys([begin, 100], [begin + SLIDE, 0]),
    });
  });

const highlight = lottieDocument({
  name: 'Highlight_Slow',
  version: '5.9.2',
  size: [WIDTH, HEIGHT],
  frames: [0, LOOP],
  layers: [...slide('red_arrow', 1187, 660), ...slide('blue_arrow', -108, 420)],
});

/** The background of a live play: arrows run from both sides to the middle, blue ones from the player's own side. */
export function LivePlayHighlight() {
  return (
    <View style={[fixed.row, useIsUserTeamAway() && fixed.mirrored]}>
      <PictureMotion document={highlight} autoPlay loop resizeMode="cover" style={fixed.whole} />
    </View>
  );
}

const fixed = StyleSheet.create({
  row: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  mirrored: { transform: [{ scaleX: -1 }] },
  whole: { width: '100%', height: '100%' },
});
