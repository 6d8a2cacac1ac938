import type { Ref } from 'react';
import { type Image, type ImageStyle, type LayoutChangeEvent, type StyleProp, StyleSheet } from 'react-native';
import { useScale } from '../../core';
import { Picture } from '../Picture';
import { ICONS } from './iconTable';

interface PossessionIconProps {
  isAwayTeam?: boolean;
  isUserTeamAway?: boolean;
  propStyles?: StyleProp<ImageStyle>;
  iconRef?: Ref<Image>;
  onSetLayout?: (event: LayoutChangeEvent) => void;
}

/** The ball of one side, flying towards its basket: blue for the player's own side, red for the other. */
export function PossessionIcon({
  isAwayTeam = false,
  isUserTeamAway = false,
  propStyles,
  iconRef,
  onSetLayout,
}: PossessionIconProps) {
  const { vspt } = useScale();
  const { height = vspt(6) } = StyleSheet.flatten(propStyles) ?? {};
  const box = { height, aspectRatio: ICONS.POSSESSION.aspectRatio };
  return (
    <Picture
      ref={iconRef}
      name={isAwayTeam === isUserTeamAway ? 'icon_possession_blue' : 'icon_possession_red'}
      style={[box, propStyles, isUserTeamAway && mirrored]}
      onLayout={onSetLayout}
    />
  );
}

const { mirrored } = StyleSheet.create({ mirrored: { transform: [{ rotateY: '180deg' }] } });
