import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COMMON_GRADIENT_COLORS, createStyles, type PictureName } from '../../core';
import { hairline } from '../hairline';
import { LinearGradient } from '../LinearGradient';
import { Picture } from '../Picture';

interface ModalGroundProps {
  /** Where it does not fill the whole modal. */
  at?: 'top' | 'foot';
  picture?: PictureName;
  /** In place of a picture; the usual gradient without either. */
  children?: ReactNode;
}

/**
 * What fills the round corners of a modal, behind everything else. It is cut to them by itself, since the modal must not clip:
 * below a round clip a browser scrolls no list before the game has time for it.
 */
export function ModalGround({ at, picture, children }: ModalGroundProps) {
  const styles = useStyles();
  const usual = picture ? (
    <Picture name={picture} resizeMode="cover" style={StyleSheet.absoluteFill} />
  ) : (
    <LinearGradient {...COMMON_GRADIENT_COLORS} style={StyleSheet.absoluteFill} />
  );
  return (
    <View style={[styles.ground, at !== 'foot' && styles.top, at !== 'top' && styles.foot]}>{children ?? usual}</View>
  );
}

const useStyles = createStyles(({ vspt }) => {
  const radius = vspt(3) - hairline;
  return {
    ground: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
    top: { borderTopLeftRadius: radius, borderTopRightRadius: radius },
    foot: { borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
  };
});
