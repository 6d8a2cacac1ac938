import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { type FlipPlace, useAppSelector } from '../../core';
import { DirectionButtons } from '../../flip';
import { WayOut } from '../scene/WayOut';
import { takeShot } from './takeShot';

export function ShootingButtons({ place }: { place: FlipPlace }) {
  const navigation = useNavigation();
  const selectedDirection = useAppSelector(({ shootingScreen }) => shootingScreen.selectedDirection);
  const [hasFailed, setHasFailed] = useState(false);
  const shoot = async (direction: number) => {
    const isThrown = await takeShot(place, direction, navigation);
    setHasFailed(!isThrown && navigation.isFocused());
  };
  return (
    <>
      <DirectionButtons selectedDirection={selectedDirection} onPress={shoot} />
      {hasFailed && <WayOut selectedDirection={selectedDirection} onPress={navigation.goBack} />}
    </>
  );
}
