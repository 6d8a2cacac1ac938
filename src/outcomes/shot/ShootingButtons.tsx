import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { type RaceId, useAppSelector } from '../../core';
import { DirectionButtons } from '../../flip';
import { WayOut } from '../scene/WayOut';
import { takeShot } from './takeShot';

export function ShootingButtons({ raceId }: { raceId: RaceId }) {
  const navigation = useNavigation();
  const selectedDirection = useAppSelector(({ shootingScreen }) => shootingScreen.selectedDirection);
  const [hasFailed, setHasFailed] = useState(false);
  const shoot = async (direction: number) => {
    const isThrown = await takeShot(raceId, direction, navigation);
    setHasFailed(!isThrown && navigation.isFocused());
  };
  return (
    <>
      <DirectionButtons selectedDirection={selectedDirection} onPress={shoot} />
      {hasFailed && <WayOut selectedDirection={selectedDirection} onPress={navigation.goBack} />}
    </>
  );
}
