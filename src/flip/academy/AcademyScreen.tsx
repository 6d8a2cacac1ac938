import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { createStyles, dispatch, type GameRoutes, HomeNavigationScreens, useAppSelector } from '../../core';
import { HintTarget } from '../../frame';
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
import { RaceScreen } from '../RaceScreen';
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
  const isLoading = useAppSelector(({ academyScreen }) => academyScreen.isLoading);
  const [loader] = useState(() => new AcademyLoader(academyId));
  return (
    <RaceScreen
      screen={HomeNavigationScreens.Academy}
      loader={loader}
      isLoading={isLoading}
      onLeave={() => dispatch(toggleAcademyIsLoading(true))}
      reset={() => dispatch(resetAcademyScreenReducer())}
    >
      <AcademyGame academyId={academyId} load={loader.load} />
    </RaceScreen>
  );
}

const useStyles = createStyles(() => ({
  court: { flex: 1 },
  cards: { zIndex: 10, flex: 1 },
}));
