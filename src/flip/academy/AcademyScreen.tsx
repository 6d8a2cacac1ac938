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
} from '../../core';
import { CommonScreenBackground, HintTarget, LoadFailure } from '../../frame';
import { AppStateHandler, BackButton, FocusListeners } from '../../ui';
import { resetAcademyScreenReducer, toggleAcademyIsLoading } from '../academyScreen.slice';
import { FlipCards } from '../cards/FlipCards';
import { FlipButton } from '../cycle/FlipButton';
import { OutcomeInfoFlip } from '../cycle/OutcomeInfoFlip';
import { useFlipCycle } from '../cycle/useFlipCycle';
import {
  BottomContainer,
  CardsContainer,
  FlipButtonContainer,
  OutcomeBarContainer,
  OutcomeContainer,
  TopContainer,
} from '../OutcomeLayout';
import { AcademyCompleted } from './AcademyCompleted';
import { AcademyHeader } from './AcademyHeader';
import { AcademyLoader } from './AcademyLoader';
import { academyTable } from './academyTable';
import { AcademyPlayers } from './court/AcademyPlayers';
import { TopContainerBackground } from './TopContainerBackground';

function AcademyGame({ academyId, load }: { academyId: number; load: () => unknown }) {
  const styles = useStyles();
  const cycle = useFlipCycle(() => academyTable(academyId, load));
  return (
    <>
      <TopContainer>
        <TopContainerBackground>
          <AcademyHeader />
          <HintTarget name="academyCourt" style={styles.court} />
          <AcademyPlayers />
        </TopContainerBackground>
      </TopContainer>
      <BottomContainer>
        <HintTarget name="academyCards" style={styles.cards}>
          <OutcomeBarContainer>
            <OutcomeContainer>
              <OutcomeInfoFlip cycle={cycle} />
            </OutcomeContainer>
          </OutcomeBarContainer>
          <CardsContainer>
            <FlipCards cycle={cycle} />
          </CardsContainer>
        </HintTarget>
        <FlipButtonContainer>
          <HintTarget name="trainButton">
            <FlipButton cycle={cycle} buttonText="TRAIN" />
          </HintTarget>
        </FlipButtonContainer>
      </BottomContainer>
      <AcademyCompleted />
    </>
  );
}

/** The new player's race against nine others; its winner goes on to the next academy. */
export function AcademyScreen() {
  const { academyId } = useRoute<RouteProp<GameRoutes, 'Academy'>>().params;
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isLoading = useAppSelector(({ academyScreen }) => academyScreen.isLoading);
  const [loader] = useState(() => new AcademyLoader(academyId));
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(
    () => () => {
      loader.stop();
      dispatch(resetAcademyScreenReducer());
      dispatch(resetFlipButtonState());
      dispatch(setShootingOutcome(null));
    },
    [dispatch, loader],
  );

  const load = async () => setHasFailed(!(await loader.load()));
  const arrive = () => {
    dispatch(updateScreen(HomeNavigationScreens.Academy));
    void load();
  };

  return (
    <CommonScreenBackground>
      <FocusListeners onDidFocus={arrive} onDidBlur={() => dispatch(toggleAcademyIsLoading(true))} />
      <AppStateHandler onAppResume={() => isFocused && void load()} />
      {!isLoading && <AcademyGame academyId={academyId} load={loader.load} />}
      {isLoading && hasFailed && (
        <View style={styles.failure}>
          <BackButton />
          <LoadFailure onRetry={load} />
        </View>
      )}
    </CommonScreenBackground>
  );
}

const useStyles = createStyles(() => ({
  court: { flex: 1 },
  cards: { zIndex: 10, flex: 1 },
  failure: { flex: 1, justifyContent: 'center' },
}));
