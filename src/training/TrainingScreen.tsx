import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { dispatch, type GameRoutes, HomeNavigationScreens, useAppSelector } from '../core';
import { FlipPanel, LuckyCardProgress, RaceScreen, TopContainer, useFlipCycle } from '../flip';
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
      <FlipPanel
        cycle={cycle}
        buttonText="TRAIN"
        bonuses={<TrainingBonuses cycle={cycle} />}
        cards={<TrainingCards cycle={cycle} />}
        multiplier={<TrainingMultiplier />}
      />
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
  const isLoading = useAppSelector(({ trainingScreen }) => trainingScreen.isLoading);
  const [loader] = useState(() => new TrainingLoader(trainingId));
  return (
    <>
      <TrainingOnlineUsers />
      <RaceScreen
        screen={HomeNavigationScreens.Training}
        loader={loader}
        isLoading={isLoading}
        onLeave={() => dispatch(setTrainingIsLoading(true))}
        reset={() => dispatch(resetTrainingScreenReducer())}
      >
        <TrainingGame loader={loader} />
      </RaceScreen>
    </>
  );
}
