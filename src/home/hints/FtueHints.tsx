import { View } from 'react-native';
import { createStyles } from '../../core';
import { AnimatedTouch, TOUCH_SIZE, touchAt } from '../../frame';
import { Translation } from '../../ui';
import { homeSizes } from '../homeSizes';
import { AnimatedSlide } from './AnimatedSlide';
import { HintLayers, useHintText } from './HintLayers';
import type { Hint } from './useHint';

interface HintProps {
  top: number;
}

/** Blocks presses on the cards, while the list can still be scrolled. */
function ScrollHint({ top }: HintProps) {
  const { text } = useHintText();
  const styles = useStyles();
  const bubble = (
    <>
      <Translation textContainer textStyles={text}>
        {'You are a <b>JUNIOR</b> player.'}
      </Translation>
      <Translation textContainer textStyles={text}>
        You must train before helping your teammates in matches.
      </Translation>
    </>
  );
  return (
    <HintLayers top={top} bubble={bubble} takesTouches>
      <View style={styles.card} />
      <AnimatedSlide />
    </HintLayers>
  );
}

function EnterAcademyHint({ top }: HintProps) {
  const { text } = useHintText();
  const styles = useStyles();
  const bubble = (
    <Translation textContainer textStyles={text}>
      {"Graduate the <b>ACADEMY</b> Program and you'll get #newLine# promoted to the Squad."}
    </Translation>
  );
  return (
    <HintLayers top={top} bubble={bubble}>
      <AnimatedTouch propStyles={styles.touch} />
    </HintLayers>
  );
}

/** `top`: the upper edge of the card that the hint is about. */
export function FtueHints({ hint, top }: HintProps & { hint: Hint }) {
  return hint === 'scroll' ? <ScrollHint top={top} /> : <EnterAcademyHint top={top} />;
}

const useStyles = createStyles((scale) => ({
  card: { height: homeSizes(scale).CARD_HEIGHT },
  // On the card's button.
  touch: touchAt(scale.viewportWidth / 2, homeSizes(scale).CARD_HEIGHT - scale.vspt(14), scale.vspt(TOUCH_SIZE)),
}));
