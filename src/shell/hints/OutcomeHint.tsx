import { StyleSheet, View } from 'react-native';
import { completeGuidedFtueStep, createStyles, dispatch, HomeNavigationScreens, useAppSelector } from '../../core';
import { toggleAcademyAnimationPause } from '../../flip/academyScreen.slice';
import { ModalBackground, Spotlight, useHintTarget } from '../../frame';
import { AndroidBackPressEventCatcher, Button, Layer } from '../../ui';
import { EXPLANATIONS, type Explanation, Message } from './explanations';

function Bubble({ explanation }: { explanation: Explanation }) {
  const styles = useStyles();
  const cards = useHintTarget('academyCards');
  const goOn = () => {
    dispatch(completeGuidedFtueStep(explanation.step));
    dispatch(toggleAcademyAnimationPause(false));
  };
  return (
    <Layer part="hint" style={StyleSheet.absoluteFill}>
      <AndroidBackPressEventCatcher onAndroidBackPress={goOn} />
      <Spotlight on="academyCards" />
      <View style={[styles.above, cards ? { height: cards.pageY } : styles.anywhere]}>
        <ModalBackground hasBottomArrow={cards !== undefined} propStyles={styles.bubble}>
          <Message {...explanation} />
          <Button onPress={goOn} propStyles={styles.button}>
            OK
          </Button>
        </ModalBackground>
      </View>
    </Layer>
  );
}

/** Explains the outcome of a flip when it first comes up; the flip waits meanwhile. */
export function OutcomeHint() {
  const outcome = useAppSelector(({ navigation, academyScreen: { animationPause, outcomeInfo } }) =>
    animationPause && navigation.screen === HomeNavigationScreens.Academy ? outcomeInfo?.outcome : undefined,
  );
  const explanation = outcome && EXPLANATIONS[outcome];
  return explanation ? <Bubble explanation={explanation} /> : null;
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  above: { position: 'absolute', top: 0, right: 0, left: 0, alignItems: 'center', justifyContent: 'flex-end' },
  anywhere: { bottom: 0, justifyContent: 'center' },
  bubble: { width: '77%', marginBottom: vspt(4), paddingVertical: vspt(8), paddingHorizontal: hspt(3) },
  button: { width: hspt(156), height: vspt(28), marginTop: vspt(9) },
}));
