import { use, useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  AppAnalyticsEvents,
  AppAnalyticsEventsParams,
  createStyles,
  dispatch,
  logEvent,
  readState,
  setModalViewZIndex,
  SPECIFIC_EVENT_PLAYER_LEVELS,
  Unseen,
  useScale,
} from '../../core';
import {
  CommonModalBgContainer,
  CommonModalContainer,
  CommonModalFooterContainer,
  CommonModalHeader,
  ConfettiAnimation,
  Fans,
  headerBarHeight,
  Heroes,
  LANDING,
  Landing,
  Onlookers,
  useScreenFrame,
} from '../../frame';
import { hardTextShadow, PictureBackground } from '../../ui';
import { ModalAction } from './ModalAction';
import { RewardsInfo } from './RewardsInfo';
import { rewardsOf, shownLevelUp } from './levelUps';

const ABOVE_HEADER = 10;
const VIOLET = [132, 92, 246] as const;

/** Shows each new level with its rewards, one at a time. */
export function ModalLevelUp() {
  const styles = useStyles();
  // Kept in state: while the modal closes, the store may already hold the next level.
  const [levelUp] = useState(() => shownLevelUp(readState()));
  const { level } = levelUp;
  const rewards = rewardsOf(levelUp);
  const { header } = useScreenFrame();
  const scale = useScale();

  // A page that the player has opened over this one must not hide the rewards that fly from it.
  const isUnseen = use(Unseen);
  useEffect(() => {
    if (isUnseen) return undefined;
    dispatch(setModalViewZIndex(ABOVE_HEADER));
    return () => {
      dispatch(setModalViewZIndex(1));
    };
  }, [isUnseen]);

  useEffect(() => {
    logEvent(AppAnalyticsEvents.PLAYER_LEVEL, { [AppAnalyticsEventsParams.LEVEL]: level });
    if (SPECIFIC_EVENT_PLAYER_LEVELS.includes(level)) logEvent(`${AppAnalyticsEvents.PLAYER_LEVEL}_${level}`);
  }, [level]);

  return (
    <>
      <View style={[styles.backdrop, header && styles.belowHeader]} />
      <Onlookers colour={VIOLET} />
      <CommonModalContainer
        floor="lit_floor_violet"
        crowning={(room) => (
          <Heroes picture="heroes_level" stage="violet" room={room - (header ? headerBarHeight(scale) : 0)} />
        )}
      >
        <CommonModalHeader title="LEVEL UP!" mood="level" banner="banner_violet" />
        <CommonModalBgContainer bgUri="bg_level_up_modal">
          <Landing>
            <PictureBackground name="level_up_badge" resizeMode="contain" style={styles.badge}>
              <Text style={styles.level}>{level}</Text>
            </PictureBackground>
          </Landing>
        </CommonModalBgContainer>
        <CommonModalFooterContainer propStyles={styles.footer}>
          <Fans stage="violet" rewards={rewards} />
          <RewardsInfo rewards={rewards} />
          <ModalAction levelUp={levelUp} />
        </CommonModalFooterContainer>
      </CommonModalContainer>
      <ConfettiAnimation after={LANDING} />
    </>
  );
}

const useStyles = createStyles((scale) => ({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  // The header is not darkened, since the rewards fly there.
  belowHeader: { top: headerBarHeight(scale) },
  badge: { height: scale.hspt(176), aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
  level: { ...scale.text.h1, ...hardTextShadow, fontSize: scale.letters(22) },
  footer: { height: 'auto' },
}));
