import { Text, View } from 'react-native';
import { createStyles, gstyles } from '../core';
import { dayLabel, getMatchTime, type Moment } from './dates';
import { DayLabel } from './FormattedDate';
import { ClockIcon } from './icons';
import { useToday } from './useToday';

interface MatchTimeProps {
  /** When the match starts. */
  UTC: Moment;
  isSmall?: boolean;
}

/** The start of a future match: the time, and above it the day unless it is today. */
export function MatchTime({ UTC, isSmall = false }: MatchTimeProps) {
  const styles = useStyles();
  const time = getMatchTime(UTC);
  const today = useToday();
  if (!time) return null;
  return (
    <View style={gstyles.contentCentered}>
      {dayLabel(UTC, today) !== 'TODAY' && <DayLabel date={UTC} textStyles={styles.date} />}
      <View style={styles.timeLine}>
        <ClockIcon propStyles={isSmall ? styles.smallClock : styles.clock} />
        <Text style={isSmall ? styles.smallTime : styles.time}>{time}</Text>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, letters, text, aspectRatioScale }) => ({
  date: { ...text.p8small, textTransform: 'uppercase' },
  timeLine: { flexDirection: 'row', alignItems: 'center' },
  clock: { height: vspt(9), marginRight: hspt(2) },
  smallClock: { height: vspt(7), marginRight: hspt(2) },
  time: { ...text.h5, lineHeight: letters(12) * aspectRatioScale },
  smallTime: { ...text.h6, lineHeight: letters(11) * aspectRatioScale },
}));
