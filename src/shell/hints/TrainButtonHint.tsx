import { StyleSheet } from 'react-native';
import { HomeNavigationScreens, useAppSelector, useScale } from '../../core';
import { AnimatedTouch, TOUCH_SIZE, touchAt, useHintTarget } from '../../frame';
import { Layer } from '../../ui';

/** Points at the flip button until the first flip has been answered. */
export function TrainButtonHint() {
  const { vspt } = useScale();
  const button = useHintTarget('trainButton');
  const isShown = useAppSelector(
    ({ navigation, guidedFtue: { steps, ftueDeal } }) =>
      navigation.screen === HomeNavigationScreens.Academy &&
      steps.firstAcademyObjective &&
      !steps.trainButtonHint &&
      ftueDeal <= 1,
  );
  if (!isShown || !button) return null;
  const { pageX, pageY, width, height } = button;
  return (
    <Layer part="screen" style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }]}>
      <AnimatedTouch propStyles={touchAt(pageX + width / 2, pageY + height / 2, vspt(TOUCH_SIZE))} />
    </Layer>
  );
}
