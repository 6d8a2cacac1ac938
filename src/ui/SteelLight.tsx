import { use } from 'react';
import { StyleSheet } from 'react-native';
import { hairline } from './hairline';
import { LinearGradient } from './LinearGradient';
import { Picture } from './Picture';
import { shades, WorldContext, WORLDS } from './worlds';

/**
 * The light on a panel, over the panel's own colour and below its content. Panels are calm, so that the one that leads on a
 * screen stands out.
 */
export function SteelLight({ isLeading = false }: { isLeading?: boolean }) {
  const { panel, leading } = WORLDS[use(WorldContext)];
  return (
    <LinearGradient colors={shades(isLeading ? leading : panel)} style={[StyleSheet.absoluteFill, fixed.edge]}>
      {isLeading && <Picture name="steel_light_leading" resizeMode="stretch" style={StyleSheet.absoluteFill} />}
    </LinearGradient>
  );
}

/** The light between the panels of a dialog. */
export function GroundLight() {
  const { ground } = WORLDS[use(WorldContext)];
  return (
    <LinearGradient colors={shades(ground)} locations={[0, 0.4, 1]} style={StyleSheet.absoluteFill}>
      <Picture name="modal_lamplight" resizeMode="stretch" style={StyleSheet.absoluteFill} />
    </LinearGradient>
  );
}

const fixed = StyleSheet.create({ edge: { borderTopWidth: hairline, borderTopColor: 'rgba(255, 255, 255, 0.2)' } });
