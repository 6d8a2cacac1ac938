import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { createStyles } from '../core';
import { useReadOut } from './SpokenText';
import { LinearGradient } from './LinearGradient';
import { hairline } from './hairline';
import { StopErrorAlert, TriangleAlert } from './icons';
import { Picture } from './Picture';

interface GlowAlertProps {
  type?: 'orange' | 'red';
  children?: ReactNode;
  propStyles?: StyleProp<ViewStyle>;
}

const GLOWS = { orange: 'glow_alert_orange', red: 'glow_alert_red' } as const;

/** A notice in one line: a warning, or in red an error. */
export function GlowAlert({ type = 'orange', children, propStyles }: GlowAlertProps) {
  const styles = useStyles();
  return (
    <View {...useReadOut(children)} style={[styles.notice, propStyles]}>
      <LinearGradient colors={['rgb(50, 51, 61)', 'rgb(32, 33, 41)']} style={StyleSheet.absoluteFill} />
      <Picture name={GLOWS[type]} resizeMode="stretch" style={styles.glow} />
      {type === 'red' ? <StopErrorAlert propStyles={styles.stop} /> : <TriangleAlert propStyles={styles.warning} />}
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: vspt(16),
    paddingVertical: vspt(1),
    paddingHorizontal: hspt(10),
    borderRadius: vspt(2),
    borderWidth: hairline,
    borderColor: 'black',
    overflow: 'hidden',
  },
  glow: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, width: undefined, height: undefined },
  stop: { height: vspt(11), marginRight: hspt(5) },
  warning: { height: vspt(9), marginRight: hspt(7) },
  content: { flex: 1, alignItems: 'flex-start' },
}));
