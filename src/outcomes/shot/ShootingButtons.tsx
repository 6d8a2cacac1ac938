import { useNavigation } from '@react-navigation/native';
import { type FlipPlace, useAppSelector } from '../../core';
import { DirectionButtons } from '../../flip';
import { takeShot } from './takeShot';

export function ShootingButtons({ place }: { place: FlipPlace }) {
  const navigation = useNavigation();
  const selectedDirection = useAppSelector(({ shootingScreen }) => shootingScreen.selectedDirection);
  const leave = () => {
    if (navigation.isFocused()) navigation.goBack();
  };
  const shoot = (direction: number) => takeShot(place, direction, leave);
  return <DirectionButtons selectedDirection={selectedDirection} onPress={shoot} />;
}
