import { useEffect } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyles, dispatch, setPressedDirection, translate, useAppSelector } from '../../core';
import { Picture, Touchable } from '../../ui';

const BUTTONS = [
  { direction: 1, label: 'Left', image: 'btn_select_left', pressed: 'btn_select_left_pressed' },
  { direction: 2, label: 'Centre', image: 'btn_select_center', pressed: 'btn_select_center_pressed' },
  { direction: 3, label: 'Right', image: 'btn_select_right', pressed: 'btn_select_right_pressed' },
] as const;
const [, STRAIGHT] = BUTTONS;

interface DirectionButtonsProps {
  /** The choice confirmed by the server: 1 left, 2 centre, 3 right. */
  selectedDirection?: number;
  /** All three arrows point straight up, for targets spread over the width of the screen. */
  straight?: boolean;
  /** What each direction stands for; one without a name has no button. */
  names?: Partial<Record<number, string>>;
  onPress: (direction: number) => unknown;
}

/** Three buttons to choose from. A press disables them all: call `setPressedDirection(0)` if the choice fails. */
export function DirectionButtons({ selectedDirection = 0, straight = false, names, onPress }: DirectionButtonsProps) {
  const styles = useStyles();
  const pressedDirection = useAppSelector(({ common }) => common.pressedDirection);
  const chosen = selectedDirection || pressedDirection;

  useEffect(
    () => () => {
      dispatch(setPressedDirection(0));
    },
    [selectedDirection],
  );

  const place = [styles.button, !straight && styles.beside];
  const choose = (direction: number) => {
    if (chosen) return undefined;
    dispatch(setPressedDirection(direction));
    return onPress(direction);
  };

  return (
    <Animated.View style={[styles.row, straight && styles.spread, selectedDirection > 0 ? styles.gone : styles.there]}>
      {BUTTONS.map(({ direction, label, ...own }) => {
        const { image, pressed } = (straight && STRAIGHT) || own;
        const isChosen = chosen === direction;
        const isOther = chosen > 0 && !isChosen;
        if (names && !names[direction]) return <View key={direction} style={place} />;
        return (
          <Touchable
            key={direction}
            label={names ? `${translate(label)}: ${names[direction]}` : label}
            isChosen={isChosen}
            disabled={isOther}
            activeOpacity={1}
            onPress={() => choose(direction)}
            style={[place, isOther && styles.other]}
          >
            {/* Both pictures are mounted from the start: loading one at the press would show a gap. */}
            <Picture name={image} resizeMode="contain" style={[styles.picture, isChosen && styles.hidden]} />
            <Picture name={pressed} resizeMode="contain" style={[styles.picture, !isChosen && styles.hidden]} />
          </Touchable>
        );
      })}
    </Animated.View>
  );
}

const RATIO = 251 / 153;

const useStyles = createStyles(({ vspt, hspt, notchBottom, viewportWidth }) => ({
  row: {
    position: 'absolute',
    bottom: notchBottom + vspt(87),
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'center',
    transitionProperty: 'opacity',
    transitionDuration: 200,
  },
  spread: { justifyContent: 'space-evenly' },
  there: { opacity: 1 },
  gone: { opacity: 0, transitionDelay: 300 },
  button: { height: vspt(29), aspectRatio: RATIO },
  // Long phones have less room beside the buttons.
  beside: { marginHorizontal: Math.min(hspt(15), (viewportWidth - 3 * RATIO * vspt(29)) / 6) },
  other: { opacity: 0.5 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  hidden: { opacity: 0 },
}));
