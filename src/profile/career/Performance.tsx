import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { createStyles, numberToStringWithSeparator, useScale, useTranslation } from '../../core';
import { Flag, ImageIcon } from '../../ui';

interface PerformanceProps {
  points: number;
  /** The flag of the team or player named below. */
  flag: string;
  name: string;
  /** The emblem of the team or player. */
  children: ReactNode;
}

/** A top result in points; three fit side by side. */
export function Performance({ points, flag, name, children }: PerformanceProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const pointsName = useTranslation('Points');
  return (
    <View style={styles.performance}>
      <View accessible role="img" aria-label={`${pointsName}: ${points}`} style={styles.points}>
        <ImageIcon type="BALL" height={vspt(7)} />
        <Text style={styles.number}>{numberToStringWithSeparator(points)}</Text>
      </View>
      <View style={styles.emblem}>{children}</View>
      <View style={styles.owner}>
        <Flag type={flag} propStyles={{ height: vspt(7) }} />
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  performance: { width: '32%', marginHorizontal: '0.5%', alignItems: 'center', justifyContent: 'space-evenly' },
  points: { flexDirection: 'row', alignItems: 'center', gap: hspt(5) },
  number: text.h7,
  emblem: { height: vspt(33), justifyContent: 'center' },
  owner: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: hspt(5),
    paddingHorizontal: hspt(5),
    paddingVertical: vspt(1),
    borderRadius: vspt(2),
    backgroundColor: 'rgba(21, 22, 28, 0.9)',
  },
  name: { ...text.p8, flexShrink: 1 },
}));
