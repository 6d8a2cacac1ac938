import { StyleSheet, Text, View } from 'react-native';
import Svg, { Defs, LinearGradient as SvgGradient, Path, Stop } from 'react-native-svg';
import { useId } from 'react';
import { createStyles, useAppSelector, useScale } from '../../core';
import { UserAvatar } from '../../emblems';
import { BTN_COLORS, hairline, hardTextShadow, ImageIcon, LinearGradient } from '../../ui';
import type { MvpTier } from '../mvpModal.slice';
import { fillOf, markerOf, plaqueShift } from './tiers';

interface RewardsProgressBarProps {
  range: MvpTier['range'];
  /** The bar ends in the middle of this row, at the last milestone. */
  isLast?: boolean;
}

interface ProgressBarPieceProps {
  /** In percent, from below. */
  fill: number;
  /** The ends of the whole bar only fill half of their row, up to the milestone in its middle. */
  part?: 'lower' | 'whole' | 'upper';
}

/** One row's part of the progress bar. */
export function ProgressBarPiece({ fill, part = 'whole' }: ProgressBarPieceProps) {
  const styles = useStyles();
  return (
    <View style={[styles.bar, styles[part]]}>
      <View style={[styles.fill, { height: `${fill}%` }]} />
    </View>
  );
}

/** Filled up to the player's points. */
export function RewardsProgressBar({ range, isLast = false }: RewardsProgressBarProps) {
  const points = useAppSelector(({ mvpModal }) => mvpModal.mvpPlayerPoints);
  return <ProgressBarPiece fill={fillOf(range, points)} part={isLast ? 'lower' : 'whole'} />;
}

const TAG = 'M5 43 L22 13 Q26 5.7 34 5.7 H179 Q189 5.7 189 15.7 V70.3 Q189 80.3 179 80.3 H34 Q26 80.3 22 73 Z';
const TAGS = {
  target: { bottom: 'rgb(27, 28, 36)', top: 'rgb(60, 62, 77)', edge: 'black' },
  player: { bottom: 'rgb(173, 74, 9)', top: 'rgb(233, 100, 6)', edge: 'rgb(213, 190, 36)' },
};

interface PointsMilestoneProps {
  points: number;
  isPlayerPoints?: boolean;
  /** Upwards, in vertical units. */
  shift?: number;
}

/** A label with points, beside the progress bar. */
function PointsMilestone({ points, isPlayerPoints = false, shift = 0 }: PointsMilestoneProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const face = useId();
  const { bottom, top, edge } = TAGS[isPlayerPoints ? 'player' : 'target'];
  return (
    <View style={[styles.plaque, isPlayerPoints && styles.playerPlaque, shift !== 0 && { bottom: vspt(shift) }]}>
      <Svg width="100%" height="100%" viewBox="0 0 194 86" preserveAspectRatio="none" style={StyleSheet.absoluteFill}>
        <Defs>
          <SvgGradient id={face} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={top} />
            <Stop offset="1" stopColor={bottom} />
          </SvgGradient>
        </Defs>
        <Path d={TAG} fill="black" opacity={0.8} transform="translate(0 4)" />
        <Path d={TAG} fill={`url(#${face})`} stroke={edge} strokeWidth={4} />
      </Svg>
      <Text style={styles.points}>{points}</Text>
      {isPlayerPoints && <ImageIcon type="MVP_POINT" height={vspt(7)} propStyles={styles.pointIcon} />}
    </View>
  );
}

const ORANGE = BTN_COLORS.orange;

interface RewardsMilestoneProps {
  targetPoints: number;
  playerPoints: number;
  /** The player has exactly these points, so his label replaces this one. */
  isTaken?: boolean;
}

/** A tier's milestone on the progress bar, lit once it is reached. */
export function RewardsMilestone({ targetPoints, playerPoints, isTaken = false }: RewardsMilestoneProps) {
  const styles = useStyles();
  const isReached = targetPoints <= playerPoints;
  return (
    <View style={styles.milestone}>
      <View style={styles.lane}>
        {isReached ? (
          <LinearGradient colors={[ORANGE.borders.top, ORANGE.borders.bottom]} style={[styles.stop, styles.reached]}>
            <LinearGradient {...ORANGE.background} style={styles.stopFace} />
          </LinearGradient>
        ) : (
          <View style={styles.stop} />
        )}
      </View>
      {!isTaken && <PointsMilestone points={targetPoints} />}
    </View>
  );
}

interface RewardsPlayerPointsProps {
  mvpReward: Pick<MvpTier, 'targetPoints' | 'range'>;
  playerPoints: number;
  isLast?: boolean;
}

/** The player's marker on the progress bar. */
export function RewardsPlayerPoints({ mvpReward, playerPoints, isLast = false }: RewardsPlayerPointsProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const avatar = useAppSelector(({ userProfile }) => userProfile.userAvatar);
  const reached = isLast ? Math.min(playerPoints, mvpReward.targetPoints) : playerPoints;
  return (
    <View style={[styles.marker, { bottom: `${markerOf(mvpReward, reached)}%` }]}>
      <View style={styles.lane}>
        <UserAvatar avatar={avatar} height={vspt(11)} />
      </View>
      <PointsMilestone points={playerPoints} isPlayerPoints shift={plaqueShift(mvpReward, reached)} />
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => {
  const stop = vspt(14);
  const bar = vspt(7);
  const lane = hspt(26);
  const row = { flexDirection: 'row', alignItems: 'center' } as const;
  return {
    bar: {
      position: 'absolute',
      left: hspt(40) + (lane - bar) / 2,
      width: bar,
      justifyContent: 'flex-end',
      borderLeftWidth: 2 * hairline,
      borderRightWidth: 2 * hairline,
      borderColor: 'rgb(43, 44, 43)',
      backgroundColor: 'black',
    },
    whole: { top: 0, bottom: 0 },
    lower: { top: '50%', bottom: 0 },
    upper: { top: 0, bottom: '50%' },
    fill: { width: '100%', backgroundColor: 'rgb(218, 94, 7)' },
    lane: { width: lane, alignItems: 'center', justifyContent: 'center' },
    milestone: { ...row, flex: 1 },
    stop: {
      width: stop,
      height: stop,
      borderRadius: stop / 2,
      borderWidth: 2 * hairline,
      borderColor: 'rgb(43, 44, 43)',
      backgroundColor: 'black',
    },
    reached: { borderColor: 'black', paddingVertical: 2 * hairline },
    stopFace: { flex: 1, borderRadius: stop / 2 },
    plaque: { ...row, justifyContent: 'center', height: vspt(16), aspectRatio: 194 / 86, marginLeft: hspt(18) },
    playerPlaque: { height: vspt(12), aspectRatio: 32 / 11 },
    points: { ...text.h7, ...hardTextShadow, marginLeft: hspt(4) },
    pointIcon: { marginLeft: hspt(2) },
    marker: { ...row, position: 'absolute', left: hspt(40), height: 0, zIndex: 3 },
  };
});
