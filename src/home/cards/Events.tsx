import { useDeferredValue } from 'react';
import { useAppSelector } from '../../core';
import { isScrollHintShown } from '../hints/steps';
import { MatchCard } from './match/MatchCard';
import { shownEvents } from './shownEvents';
import { TrainingCard } from './training/TrainingCard';

/** As many as are seen at first; the others follow before anybody can scroll to them. */
const ON_SCREEN = 4;

/** What is on for the player, as the server ranks it. */
export function Events() {
  const matches = useAppSelector(({ homeScreen }) => homeScreen.matches);
  const trainings = useAppSelector(({ homeScreen }) => homeScreen.trainings);
  const displayOrder = useAppSelector(({ homeScreen }) => homeScreen.displayOrder);
  const academyLevel = useAppSelector(({ userAccount }) => userAccount.academyLevel);
  const banners = useAppSelector(({ userAccount }) => userAccount.banners);
  const isScrollHint = useAppSelector(isScrollHintShown);

  const shown = useDeferredValue(Infinity, ON_SCREEN);
  const events = shownEvents({ matches, trainings, displayOrder, academyLevel, banners });
  const hinted = isScrollHint ? events.find((event) => 'match' in event) : undefined;
  return events
    .slice(0, shown)
    .map((event) =>
      'match' in event ? (
        <MatchCard key={`match ${event.match.id}`} match={event.match} isHinted={event === hinted} />
      ) : (
        <TrainingCard key={`training ${event.training.id}`} training={event.training} />
      ),
    );
}
