import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { createStyles, formatTimeStatus } from '../../core';
import { hairline, RowRelief, Translation } from '../../ui';
import { useAge } from './newsTime';

/** Vertical units. */
export const NEWS_ROW_HEIGHT = 23;
/** Horizontal units. */
export const ROW_BUTTON_WIDTH = 110;

interface NewsRowContainerProps {
  /** Behind the rest. */
  highlight?: ReactNode;
  avatar: ReactNode;
  /** In one line with the time. */
  title: ReactNode;
  text?: ReactNode;
  children?: ReactNode;
}

export function NewsRowContainer({ highlight, avatar, title, text, children }: NewsRowContainerProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <RowRelief />
      {highlight}
      <View style={styles.avatar}>{avatar}</View>
      <View style={styles.info}>
        <View style={styles.title}>{title}</View>
        {text}
      </View>
      {children}
    </View>
  );
}

interface NewsEventTimeProps {
  elapsed: number;
  updatedAt?: number;
  isLate?: (age: number) => boolean;
  /** Follows a sentence, not a name: without a comma. */
  isAfterSentence?: boolean;
}

export function NewsEventTime({ elapsed, updatedAt, isLate, isAfterSentence = false }: NewsEventTimeProps) {
  const styles = useStyles();
  const age = useAge(elapsed, updatedAt);
  const { time, status } = formatTimeStatus(age);
  const look = [styles.time, isLate?.(age) && styles.late];
  return (
    <>
      {!isAfterSentence && <Text style={look}>,</Text>}
      <Translation textStyles={[look, styles.gap]} values={{ number: time }}>
        {age < 60 ? 'Now' : status}
      </Translation>
    </>
  );
}

export const useRowText = createStyles(({ text }) => ({
  name: { ...text.h8, flexShrink: 1 },
  text: { ...text.p8, textAlign: 'left' },
}));

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  row: {
    width: '100%',
    height: vspt(NEWS_ROW_HEIGHT),
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: hspt(10),
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
    backgroundColor: 'rgba(21, 22, 28, 0.9)',
  },
  avatar: { height: '100%', justifyContent: 'center', paddingHorizontal: hspt(10) },
  info: { flex: 1, justifyContent: 'center', alignItems: 'flex-start', paddingRight: hspt(5) },
  title: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center' },
  time: { ...text.p8small, flexShrink: 0, color: 'rgb(170, 180, 200)' },
  gap: { marginLeft: hspt(4) },
  late: { color: 'rgb(247, 62, 62)' },
}));
