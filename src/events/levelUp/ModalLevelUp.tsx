import { useEffect } from 'react';
import { Text } from 'react-native';
import {
  AppAnalyticsEvents,
  createStyles,
  IMAGES,
  logEvent,
  setModalViewZIndex,
  SPECIFIC_EVENT_PLAYER_LEVELS,
  useAppDispatch,
  useAppSelector,
} from '../../core';
import {
  CommonModalBgContainer,
  CommonModalContainer,
  CommonModalHeader,
  ConfettiAnimation,
  hardTextShadow,
} from '../../frame';
import { ModalAction } from './ModalAction';
import { RewardsInfo } from './RewardsInfo';
import { shownLevelUp } from './levelUps';

const ABOVE_HEADER = 10;

/** Celebrates the levels that the player has reached, one at a time. */
export function ModalLevelUp() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { level } = useAppSelector(shownLevelUp);

  useEffect(() => {
    dispatch(setModalViewZIndex(ABOVE_HEADER));
    logEvent(AppAnalyticsEvents.PLAYER_LEVEL, { level });
    if (SPECIFIC_EVENT_PLAYER_LEVELS.includes(level)) logEvent(`${AppAnalyticsEvents.PLAYER_LEVEL}_${level}`);
    return () => {
      dispatch(setModalViewZIndex(1));
    };
  }, [dispatch, level]);

  return (
    <>
      <CommonModalContainer>
        <CommonModalHeader title="LEVEL UP!" mood="level" />
        <CommonModalBgContainer bgUri={IMAGES.LEVEL_UP_MODAL_BG}>
          <Text style={styles.level}>{level}</Text>
        </CommonModalBgContainer>
        <RewardsInfo />
        <ModalAction />
      </CommonModalContainer>
      <ConfettiAnimation />
    </>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  level: { ...text.h1, ...hardTextShadow, fontSize: vspt(22) },
}));
