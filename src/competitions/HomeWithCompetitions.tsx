import { useIsFocused } from '@react-navigation/native';
import { Suspense } from 'react';
import { gstyles, Unseen, useAppSelector } from '../core';
import { later } from '../frame';
import { HomeScreen } from '../home';
import { Coverable } from '../ui';

const ModalCompetitions = later(async () => (await import('./ModalCompetitions')).ModalCompetitions);

/** Home with the competitions over it. When the player returns from one of their matches, they are still open and load anew. */
export function HomeWithCompetitions() {
  const isOpen = useAppSelector(({ homeScreen }) => homeScreen.competitionsList);
  const isAway = !useIsFocused();
  return (
    <>
      <Coverable isCovered={isOpen} style={gstyles.flex1}>
        <HomeScreen />
      </Coverable>
      <Unseen value={isAway}>
        <Suspense>{isOpen && <ModalCompetitions />}</Suspense>
      </Unseen>
    </>
  );
}
