import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COMMON_GRADIENT_COLORS, createStyles, type PictureName } from '../../core';
import { hairline } from '../hairline';
import { LinearGradient } from '../LinearGradient';
import { Picture } from '../Picture';
import { GroundLight, SteelLight } from '../SteelLight';

interface ModalGroundProps {
  /** The part it covers, if not the whole modal; a bar closes the modal's foot. */
  at?: 'top' | 'foot' | 'bar';
  picture?: PictureName;
  /** At the foot of the default gradient. */
  floor?: PictureName;
  /** Replaces the picture or the default gradient. */
  children?: ReactNode;
}

/**
 * The background of a modal, with its round corners. It clips itself, since the modal must not: inside a rounded clip browsers
 * scroll lists on the main thread.
 */
export function ModalGround({ at, picture, floor, children }: ModalGroundProps) {
  const styles = useStyles();
  const usual = picture ? (
    <Picture name={picture} resizeMode="cover" style={at === 'foot' ? styles.standing : StyleSheet.absoluteFill} />
  ) : (
    <LinearGradient {...COMMON_GRADIENT_COLORS} style={StyleSheet.absoluteFill}>
      {at === 'bar' ? <SteelLight /> : <GroundLight />}
      {floor && <Picture name={floor} resizeMode="stretch" style={styles.floor} />}
    </LinearGradient>
  );
  return (
    <View style={[styles.ground, (!at || at === 'top') && styles.top, at !== 'top' && styles.foot]}>
      {children ?? usual}
    </View>
  );
}

const useStyles = createStyles(({ vspt }) => {
  const radius = vspt(3) - hairline;
  return {
    ground: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
    top: { borderTopLeftRadius: radius, borderTopRightRadius: radius },
    // Grows with the footer, so that on every screen its texts stand above the dais.
    floor: { position: 'absolute', right: 0, bottom: 0, left: 0, height: vspt(94) },
    // On low modals the upper part is cut off, never what stands on the ground.
    standing: { position: 'absolute', bottom: 0, width: '100%', minHeight: '100%' },
    foot: { borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
  };
});
