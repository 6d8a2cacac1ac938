import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import {
  createStyles,
  type GameRoutes,
  HomeNavigationScreens,
  resetFlipButtonState,
  setShootingOutcome,
  updateScreen,
  useAppDispatch,
  useAppSelector,
} from '../core';
import {
  BonusContainer,
  BottomContainer,
  CardsContainer,
  FlipButton,
  FlipButtonContainer,
  LuckyCardBonus,
  LuckyCardProgress,
  OutcomeBarContainer,
  OutcomeContainer,
  OutcomeInfoFlip,
  PlayerBooster,
  TopContainer,
  useFlipCycle,
} from '../flip';
import { CommonScreenBackground, LoadFailure } from '../frame';
import { AppStateHandler, BackButton, FocusListeners, LoadingContainer } from '../ui';
import { TrainingScreenCourt } from './court/CourtLayout';
import { TrainingPlayers } from './court/TrainingPlayers';
import { CourtLevelUpSyncHandler } from './handlers/CourtLevelUpSyncHandler';
import { QualifierWonHandler } from './handlers/QualifierWonHandler';
import { TrainingTimeCheck } from './handlers/TrainingTimeCheck';
import { UserPositionChangeHandler } from './handlers/UserPositionChangeHandler';
import { TrainingHeader } from './header/TrainingHeader';
import { TrainingChannel } from './live/TrainingChannel';
import { TrainingOnlineUsers } from './live/TrainingOnlineUsers';
import { TrainingLoader } from './load/TrainingLoader';
import { TrainingBonuses } from './TrainingBonuses';
import { TrainingCards } from './TrainingCards';
import { resetTrainingScreenReducer, setTrainingIsLoading } from './trainingScreen.slice';
import { TrainingMultiplier } from './TrainingMultiplier';
import { trainingTable } from './trainingTable';

function TrainingGame({ loader }: { loader: TrainingLoader }) {
  const styles = useStyles();
  const cycle = useFlipCycle(() => trainingTable(loader.load));
  return (
    <>
      <TrainingChannel loader={loader} />
      <TopContainer>
        <TrainingScreenCourt />
        <TrainingHeader />
        <TrainingPlayers />
        <LuckyCardProgress />
      </TopContainer>
      <BottomContainer>
        <OutcomeBarContainer>
          <BonusContainer leftContainer>
            <LuckyCardBonus />
            <PlayerBooster />
          </BonusContainer>
          <OutcomeContainer>
            <OutcomeInfoFlip cycle={cycle} />
          </OutcomeContainer>
          <BonusContainer>
            <TrainingBonuses cycle={cycle} />
          </BonusContainer>
        </OutcomeBarContainer>
        <CardsContainer>
          <TrainingCards cycle={cycle} />
        </CardsContainer>
        <FlipButtonContainer>
          <View style={styles.cell} />
          <FlipButton cycle={cycle} buttonText="TRAIN" hasAutoAttack />
          <TrainingMultiplier />
        </FlipButtonContainer>
      </BottomContainer>
      <TrainingTimeCheck />
      <UserPositionChangeHandler />
      <CourtLevelUpSyncHandler />
      <QualifierWonHandler onQualifierWon={loader.goTo} />
    </>
  );
}

/** Fifty players on five courts, of which the lowest closes at the end of each round. */
export function TrainingScreen() {
  const { trainingId } = useRoute<RouteProp<GameRoutes, 'Training'>>().params;
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isLoading = useAppSelector(({ trainingScreen }) => trainingScreen.isLoading);
  const [loader] = useState(() => new TrainingLoader(trainingId));
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(
    () => () => {
      loader.stop();
      dispatch(resetTrainingScreenReducer());
      dispatch(resetFlipButtonState());
      dispatch(setShootingOutcome(null));
    },
    [dispatch, loader],
  );

  const load = async () => {
    setHasFailed(false);
    setHasFailed(!(await loader.load()));
  };
  const arrive = () => {
    dispatch(updateScreen(HomeNavigationScreens.Training));
    void load();
  };

  return (
    <CommonScreenBackground>
      <FocusListeners onDidFocus={arrive} onDidBlur={() => dispatch(setTrainingIsLoading(true))} />
      <AppStateHandler onAppResume={() => isFocused && void load()} />
      <TrainingOnlineUsers />
      {!isLoading && <TrainingGame loader={loader} />}
      {isLoading && (
        <View style={styles.wait}>
          <BackButton />
          {hasFailed ? <LoadFailure onRetry={load} /> : <LoadingContainer />}
        </View>
      )}
    </CommonScreenBackground>
  );
}

const useStyles = createStyles(() => ({ cell: { flex: 1 }, wait: { flex: 1, justifyContent: 'center' } }));
