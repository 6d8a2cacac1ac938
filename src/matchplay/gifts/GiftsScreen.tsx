import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import {
  createStyles,
  type GameRoutes,
  gstyles,
  HomeNavigationScreens,
  IMAGES,
  setGiftsOnlineUsers,
  updateScreen,
  useAppDispatch,
  useOnlineUsers,
  useSpecialSeasonImage,
} from '../../core';
import { hardTextShadow } from '../../frame';
import { useKeepAwake } from '../../platform/useKeepAwake';
import type { Candidate } from '../../protocol';
import { PictureBackground, Translation } from '../../ui';
import { resetGiftsScreenReducer } from '../giftsScreen.slice';
import { GiftInfo } from './GiftInfo';
import { GiftPlayerContainer } from './GiftPlayerContainer';
import { GiftsButtons } from './GiftsButtons';

function GiftsOnlineUsers({ players }: { players: readonly Candidate[] }) {
  const dispatch = useAppDispatch();
  const ids = players.map(({ user }) => user.id);
  useOnlineUsers('giftsScreen', ids, (online) => dispatch(setGiftsOnlineUsers(online)));
  useEffect(
    () => () => {
      dispatch(setGiftsOnlineUsers([]));
    },
    [dispatch],
  );
  return null;
}

/** A flip has led to a gift, for one of three players. */
export function GiftsScreen() {
  const { players, ...place } = useRoute<RouteProp<GameRoutes, 'Gifts'>>().params;
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const background = useSpecialSeasonImage(IMAGES.GIFTS_SCREEN_BG);
  useKeepAwake();

  useEffect(() => {
    dispatch(updateScreen(HomeNavigationScreens.Gifts));
    return () => {
      dispatch(resetGiftsScreenReducer());
    };
  }, [dispatch]);

  return (
    <PictureBackground name={background} style={gstyles.containerFull}>
      <Translation textStyles={styles.title}>HELP A PLAYER</Translation>
      <View style={styles.players}>
        {players.map((candidate, index) => (
          <GiftPlayerContainer key={candidate.user.id} candidate={candidate} direction={index + 1} />
        ))}
      </View>
      <GiftsButtons place={place} players={players} />
      <GiftInfo />
      <GiftsOnlineUsers players={players} />
    </PictureBackground>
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
