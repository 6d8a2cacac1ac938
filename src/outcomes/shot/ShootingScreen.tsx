import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { dispatch, type GameRoutes, gstyles, HomeNavigationScreens, showGains } from '../../core';
import { SceneScreen } from '../scene/SceneScreen';
import { resetShootingScreenReducer } from '../shootingScreen.slice';
import { BackgroundLights } from './BackgroundLights';
import { Basket } from './Basket';
import { ShootingButtons } from './ShootingButtons';
import { ShootingOpponentAvatar } from './ShootingOpponentAvatar';
import { BlockedLight, ShootingOutcome } from './ShootingOutcome';
import { ShootingReward } from './ShootingReward';
import { Stage, useBackground } from './Stage';
import { SHOT } from './takeShot';
import { Throws } from './Throws';

/** A jump shot: the player aims, the server decides. The flip screen then shows the added possession. */
export function ShootingScreen() {
  const { opponent, ...raceId } = useRoute<RouteProp<GameRoutes, 'Shooting'>>().params;
  const background = useBackground();
  const close = () => {
    dispatch(resetShootingScreenReducer());
    dispatch(showGains(SHOT));
  };
  return (
    <SceneScreen
      screen={HomeNavigationScreens.Shooting}
      background="bg_shooting_screen"
      backgroundStyle={background.picture}
      onClose={close}
    >
      <BackgroundLights />
      <Stage>
        <Basket />
        <BlockedLight />
        <Throws opponentId={opponent?.user.id} />
      </Stage>
      <View style={gstyles.containerFull} pointerEvents="box-none">
        <ShootingOutcome />
        {opponent && <ShootingOpponentAvatar raceId={raceId} opponent={opponent} />}
        <ShootingButtons raceId={raceId} />
        <ShootingReward opponentName={opponent?.user.playerUsername} isTraining={'trainingId' in raceId} />
      </View>
    </SceneScreen>
  );
}
