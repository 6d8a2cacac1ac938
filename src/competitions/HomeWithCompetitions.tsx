import { Suspense } from 'react';
import { gstyles, useAppSelector } from '../core';
import { later } from '../frame';
import { HomeScreen } from '../home';
import { Coverable } from '../ui';

const ModalCompetitions = later(async () => (await import('./ModalCompetitions')).ModalCompetitions);

/** Home with the competitions over it. They are still open when the player returns from one of their matches. */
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
