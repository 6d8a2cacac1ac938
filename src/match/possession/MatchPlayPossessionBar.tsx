import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Polygon } from 'react-native-svg';
import { createStyles } from '../../core';
import { hairline } from '../../ui';
import { useSideColour } from '../sides';
import { homeShareOf } from './homeShare';

interface MatchPlayPossessionBarProps {
  homePossession: number;
  awayPossession: number;
  children?: ReactNode;
}

/** Each side's share of possession; a mark shows the middle. */
export function MatchPlayPossessionBar({ homePossession, awayPossession, children }: MatchPlayPossessionBarProps) {
  const styles = useStyles();
  const homeShare = homeShareOf(homePossession, awayPossession);
  return (
    <View style={styles.bar}>
      {children}
      <View style={styles.track}>
        <View style={[StyleSheet.absoluteFill, styles[useSideColour(false)]]} />
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            styles.away,
            styles[useSideColour(true)],
            { transform: [{ translateX: `${homeShare}%` }] },
          ]}
        />
      </View>
      <Svg viewBox="0 0 11.1 8.1" style={styles.middle}>
        <Polygon points="0,0 11.1,0 5.55,8.1" fill="white" />
      </Svg>
    </View>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  bar: { width: '100%', height: vspt(2), alignItems: 'center' },
  track: {
    width: '100%',
    height: '100%',
    overflow: 'hidden',
    borderWidth: hairline,
    // On small phones it would take up half the bar. The colours have light edges there.
    borderTopWidth: 0,
    borderColor: 'black',
  },
  away: {
    borderLeftWidth: 2 * hairline,
    borderLeftColor: 'black',
    transitionProperty: 'transform',
    transitionDuration: 200,
  },
  blue: { backgroundColor: 'rgb(0, 162, 254)', borderTopWidth: 2 * hairline, borderTopColor: 'rgb(0, 196, 254)' },
  red: { backgroundColor: 'rgb(200, 0, 0)', borderTopWidth: 2 * hairline, borderTopColor: 'rgb(211, 50, 50)' },
  middle: { position: 'absolute', top: -hairline, height: vspt(2), aspectRatio: 11.1 / 8.1 },
}));
