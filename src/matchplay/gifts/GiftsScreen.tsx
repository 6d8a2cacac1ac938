import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import {
  createStyles,
  type GameRoutes,
  HomeNavigationScreens,
  IMAGES,
  setGiftsOnlineUsers,
  useAppDispatch,
  useOnlineUsers,
} from '../../core';
import { hardTextShadow } from '../../frame';
import { Translation } from '../../ui';
import { resetGiftsScreenReducer } from '../giftsScreen.slice';
import { SceneScreen } from '../scene/SceneScreen';
import { GiftInfo } from './GiftInfo';
import { GiftPlayerContainer } from './GiftPlayerContainer';
import { GiftsButtons } from './GiftsButtons';

/** One of three players gets a gift. */
export function GiftsScreen() {
  const { players, ...place } = useRoute<RouteProp<GameRoutes, 'Gifts'>>().params;
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const ids = players.map(({ user }) => user.id);
  useOnlineUsers('giftsScreen', ids, (online) => dispatch(setGiftsOnlineUsers(online)));

  const close = () => {
    dispatch(resetGiftsScreenReducer());
    dispatch(setGiftsOnlineUsers([]));
  };
  return (
    <SceneScreen screen={HomeNavigationScreens.Gifts} background={IMAGES.GIFTS_SCREEN_BG} onClose={close}>
      <Translation textStyles={styles.title}>HELP A PLAYER</Translation>
      <View style={styles.players}>
        {players.map((candidate, index) => (
          <GiftPlayerContainer key={candidate.user.id} candidate={candidate} direction={index + 1} />
        ))}
      </View>
      <GiftsButtons place={place} players={players} />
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
}));
