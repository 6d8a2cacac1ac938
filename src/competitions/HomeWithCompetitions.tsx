import { Suspense } from 'react';
import { gstyles, useAppSelector } from '../core';
import { later } from '../frame';
import { HomeScreen } from '../home';
import { Coverable } from '../ui';

const ModalCompetitions = later(async () => (await import('./ModalCompetitions')).ModalCompetitions);

/** The competitions open over Home, and are still open when the player comes back from one of their matches. */
export function HomeWithCompetitions() {
  const isOpen = useAppSelector(({ homeScreen }) => homeScreen.competitionsList);
  return (
    <>
      <Coverable isCovered={isOpen} style={gstyles.flex1}>
        <HomeScreen />
      </Coverable>
      <Suspense>{isOpen && <ModalCompetitions />}</Suspense>
    </>
  );
}
