/*
 * Renders the time badge in the corner of a booster's card, and nothing for other rewards. A
 * booster with `expiresIn` above 0 gets a countdown; otherwise the badge shows the full duration
 * as text. When the countdown ends, the badge dispatches the tier to the slice, so the store
 * learns of the expiry from the card itself.
 */
import { StyleSheet, Text, View } from 'react-native';
import { createStyles, dispatch } from '../../core';
import { CountdownTimer, hairline, HourglassIcon, Picture } from '../../ui';
import { disableMvpBooster, disableMvpPreviousSeasonBooster } from '../mvpModal.slice';
import { isBooster } from './rewardLooks';
import type { TierCardProps } from './useTierCard';

/**
 * In seconds. Durations are cut, not rounded: 1800 gives `30m`, and 5400 gives `1h`.
 */
const HOUR = 3600;

/** A booster's duration in whole minutes or hours. */
const durationText = (time: number) => (time < HOUR ? `${Math.trunc(time / 60)}m` : `${Math.trunc(time / HOUR)}h`);

/** The duration of a booster, or the remaining time of an active one. */
export function BoosterCardTime({ mvpReward: { reward, rewardTier }, updatedAt, isPrevious = false }: TierCardProps) {
  const styles = useStyles();
  // Has to stay below `useStyles`, since hooks may not be skipped between renders.
  if (!isBooster(reward)) return null;
  const isRunning = reward.expiresIn > 0;
  // The action carries only the tier number, which does not tell the season, so the season is
  // chosen through the action.
  const disableBooster = () => dispatch((isPrevious ? disableMvpPreviousSeasonBooster : disableMvpBooster)(rewardTier));
  return (
    <View style={styles.badge}>
      <Picture
        name={isRunning ? 'bg_booster_time_large' : 'bg_booster_time_small'}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      <HourglassIcon propStyles={styles.hourglass} />
      {isRunning ? (
        <CountdownTimer
          endsIn={reward.expiresIn}
          updatedAt={updatedAt}
          format={reward.time < HOUR ? 'mm:ss' : 'hh:mm:ss'}
          textStyle={styles.text}
          onTimeExpired={disableBooster}
        />
      ) : (
        <Text style={styles.text}>{durationText(reward.time)}</Text>
      )}
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  badge: {
    position: 'absolute',
    top: 2 * hairline,
    left: 2 * hairline,
    zIndex: 2,
    height: vspt(7),
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: hspt(4),
    paddingRight: hspt(10),
  },
  hourglass: { height: vspt(4), marginRight: hspt(3) },
  text: text.h8small,
}));
