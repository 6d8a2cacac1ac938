import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import {
  createStyles,
  dispatch,
  type GameRoutes,
  HomeNavigationScreens,
  setGiftsOnlineUsers,
  useOnlineUsers,
} from '../../core';
import { hardTextShadow, Translation } from '../../ui';
import { resetGiftsScreenReducer } from '../giftsScreen.slice';
import { SceneScreen } from '../scene/SceneScreen';
import { CANDIDATE_WIDTH } from './GiftIcon';
import { GiftInfo } from './GiftInfo';
import { GiftPlayerContainer } from './GiftPlayerContainer';
import { GiftsButtons } from './GiftsButtons';
import { hopefulsOf } from './hopefuls';

/** The places of one or two candidates: 1 left, 2 centre, 3 right. */
const DIRECTIONS: Partial<Record<number, readonly number[]>> = { 1: [2], 2: [1, 3] };
const ALL = [1, 2, 3] as const;

/** The player chooses who of up to three players gets a gift. */
export function GiftsScreen() {
  const { players, ...raceId } = useRoute<RouteProp<GameRoutes, 'Gifts'>>().params;
  const styles = useStyles();
  const directions = DIRECTIONS[players.length] ?? ALL;
  const candidates = Object.fromEntries(players.map((player, index) => [directions[index], player]));
  const ids = players.map(({ user }) => user.id);
  const hopefuls = hopefulsOf(ids);
  useOnlineUsers('giftsScreen', ids, (online) => dispatch(setGiftsOnlineUsers(online)));

  const close = () => {
    dispatch(resetGiftsScreenReducer());
    dispatch(setGiftsOnlineUsers([]));
  };
  return (
    <SceneScreen screen={HomeNavigationScreens.Gifts} background="bg_gifts_screen" onClose={close}>
      <Translation textStyles={styles.title}>HELP A PLAYER</Translation>
      <View style={styles.players}>
        {ALL.map((direction) => {
          const candidate = candidates[direction];
          if (!candidate) return <View key={direction} style={styles.free} />;
          const hopeful = hopefuls[players.indexOf(candidate)];
          return <GiftPlayerContainer key={direction} candidate={candidate} direction={direction} hopeful={hopeful} />;
        })}
      </View>
      <GiftsButtons raceId={raceId} candidates={candidates} />
      <GiftInfo />
    </SceneScreen>
  );
}

const useStyles = createStyles(({ vspt, text, notchTop }) => ({
  title: { ...text.h3, ...hardTextShadow, marginTop: notchTop + vspt(33) },
  players: {
    height: vspt(91),
    marginTop: vspt(98),
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-evenly',
  },
  free: { width: vspt(CANDIDATE_WIDTH) },
}));
