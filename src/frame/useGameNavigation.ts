import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { GameRoutes } from '../core';

/** The way from one game screen to another. */
export const useGameNavigation = () => useNavigation<StackNavigationProp<GameRoutes>>();
