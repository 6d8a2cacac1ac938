import { useNavigation } from '@react-navigation/native';
import { type FlipPlace, useAppSelector } from '../../core';
import { DirectionButtons } from '../../flip';
import { takeShot } from './takeShot';

export function ShootingButtons({ place }: { place: FlipPlace }) {
  const navigation = useNavigation();
  const selectedDirection = useAppSelector(({ shootingScreen }) => shootingScreen.selectedDirection);
  const shoot = async (direction: number) => {
    if (!(await takeShot(place, direction)) && navigation.isFocused()) navigation.goBack();
  };
  return <DirectionButtons selectedDirection={selectedDirection} onPress={shoot} />;
}
