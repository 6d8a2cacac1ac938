import { useEffect, useEffectEvent } from 'react';
import Animated, { Easing, interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { createStyles, dispatch, type PictureName, useAppSelector, useScale } from '../../core';
import { OutcomeActionAvatar } from '../../emblems';
import type { Candidate } from '../../protocol';
import { Picture } from '../../ui';
import { setGiftSelectedPlayer, toggleIsGiftsAnimationFinished } from '../giftsScreen.slice';
import { GiftIcon } from './GiftIcon';

const TIMING = { duration: 600, easing: Easing.inOut(Easing.ease) };

/** The direction towards the middle: 1 right, 0 none, -1 left. */
const inwards = (direction: number) => 2 - direction;

/** The chosen candidate moves to the front, the others step aside. */
const useMove = (direction: number) => {
  const { vspt, viewportWidth } = useScale();
  const selected = useAppSelector(({ giftsScreen }) => giftsScreen.selectedDirection);
  const progress = useSharedValue(0);
  const isChosen = selected === direction;
  const end = isChosen
    ? { scale: 1.3, x: viewportWidth / 4.2, y: vspt(13), opacity: 1 }
    : { scale: 0.5, x: viewportWidth / 6, y: -vspt(45), opacity: 0 };
  const x = inwards(direction) * end.x;

  const move = useEffectEvent(() => {
    const finish = () => dispatch(toggleIsGiftsAnimationFinished(true));
    progress.set(
      withTiming(100, TIMING, (isFinished) => {
        if (isFinished && isChosen) scheduleOnRN(finish);
      }),
    );
  });
  useEffect(() => {
    if (selected) move();
  }, [selected]);

  const style = useAnimatedStyle(() => {
    const to = (value: number, from = 0) => interpolate(progress.get(), [0, 100], [from, value]);
    return {
      opacity: interpolate(progress.get(), [0, 70], [1, end.opacity], 'clamp'),
      transform: [{ scale: to(end.scale, 1) }, { translateY: to(end.y) }, { translateX: to(x) }],
    };
  });
  return [style, { zIndex: isChosen ? 1 : 0 }];
};

interface GiftPlayerContainerProps {
  candidate: Candidate;
  direction: number;
  /** Who stands behind the card. */
  hopeful?: PictureName;
}

export function GiftPlayerContainer({ candidate, direction, hopeful }: GiftPlayerContainerProps) {
  const { user, team, rewardType, jackpot } = candidate;
  const isOnline = useAppSelector(({ onlineUsers }) => onlineUsers.giftsOnlineUsers.includes(user.id));
  const styles = useStyles();
  const move = useMove(direction);
  return (
    <Animated.View style={move}>
      <Picture name={hopeful} style={styles.hopeful} />
      <OutcomeActionAvatar
        color="blue"
        user={user}
        team={team}
        isOnline={isOnline}
        onPress={() => dispatch(setGiftSelectedPlayer(direction))}
      >
        <GiftIcon rewardType={rewardType} jackpot={jackpot} />
      </OutcomeActionAvatar>
    </Animated.View>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  // His waist is behind the card's upper edge.
  hopeful: { position: 'absolute', bottom: vspt(58), alignSelf: 'center', height: vspt(96) },
}));
