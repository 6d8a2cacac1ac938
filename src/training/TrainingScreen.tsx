import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { dispatch, type GameRoutes, HomeNavigationScreens, useLoad } from '../core';
import { FlipPanel, LuckyCardProgress, RaceScreen, TopContainer, useFlipCycle } from '../flip';
import { LoadedGame } from '../frame';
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
import { resetTrainingScreenReducer } from './trainingScreen.slice';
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

function ShownTraining({ loader }: { loader: TrainingLoader }) {
  const load = useLoad('training', { request: () => loader.load().then(() => loader) });
  useEffect(() => loader.leave, [loader]);
  return <LoadedGame load={load}>{() => <TrainingGame loader={loader} />}</LoadedGame>;
}

/** Fifty players on five courts, of which the lowest closes at the end of each round. */
export function TrainingScreen() {
  const { trainingId } = useRoute<RouteProp<GameRoutes, 'Training'>>().params;
  const [loader] = useState(() => new TrainingLoader(trainingId));
  return (
    <>
      <TrainingOnlineUsers />
      <RaceScreen screen={HomeNavigationScreens.Training} reset={() => dispatch(resetTrainingScreenReducer())}>
        <ShownTraining loader={loader} />
      </RaceScreen>
    </>
  );
}
