import { useIsFocused } from '@react-navigation/native';
import { Suspense, use } from 'react';
import { gstyles, Unseen, useAppSelector } from '../core';
import { later } from '../frame';
import { HomeScreen } from '../home';
import { BehindWindow, Coverable } from '../ui';

const ModalCompetitions = later(async () => (await import('./ModalCompetitions')).ModalCompetitions);

/** Home with the competitions over it. When the player returns from one of their matches, they are still open and load anew. */
export function HomeWithCompetitions() {
  const isOpen = useAppSelector(({ homeScreen }) => homeScreen.competitionsList);
  const isAway = !useIsFocused();
  const isBehindWindow = use(BehindWindow);
  return (
    <>
      <BehindWindow value={isBehindWindow || isOpen}>
        <Coverable isCovered={isOpen} style={gstyles.flex1}>
          <HomeScreen />
        </Coverable>
      </BehindWindow>
      <Unseen value={isAway}>
        <Suspense>{isOpen && <ModalCompetitions />}</Suspense>
      </Unseen>
    </>
  );
}
