import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import {
  type GameRoutes,
  gstyles,
  HomeNavigationScreens,
  IMAGES,
  updateScreen,
  useAppDispatch,
  useSpecialSeasonImage,
} from '../../core';
import { useKeepAwake } from '../../platform/useKeepAwake';
import { PictureBackground } from '../../ui';
import { resetShootingScreenReducer } from '../shootingScreen.slice';
import { BackgroundLights } from './BackgroundLights';
import { Basket } from './Basket';
import { ShootingButtons } from './ShootingButtons';
import { ShootingOpponentAvatar } from './ShootingOpponentAvatar';
import { ShootingOutcome } from './ShootingOutcome';
import { ShootingReward } from './ShootingReward';
import { Stage } from './Stage';
import { Throws } from './Throws';

/** A flip has led to a jump shot: the player aims, the server decides, the flip screen gets what it adds. */
export function ShootingScreen() {
  const { opponent, ...place } = useRoute<RouteProp<GameRoutes, 'Shooting'>>().params;
  const dispatch = useAppDispatch();
  const background = useSpecialSeasonImage(IMAGES.SHOOTING_SCREEN_BG);
  useKeepAwake();

  useEffect(() => {
    dispatch(updateScreen(HomeNavigationScreens.Shooting));
    return () => {
      dispatch(resetShootingScreenReducer());
    };
  }, [dispatch]);

  return (
    <PictureBackground name={background} style={gstyles.containerFull}>
      <BackgroundLights />
      <Stage>
        <Basket />
        <Throws />
      </Stage>
      <View style={gstyles.containerFull} pointerEvents="box-none">
        <ShootingOutcome />
        {opponent && <ShootingOpponentAvatar place={place} opponent={opponent} />}
        <ShootingButtons place={place} />
        <ShootingReward opponentName={opponent?.user.playerUsername} isTraining={'trainingId' in place} />
      </View>
    </PictureBackground>
  );
}
