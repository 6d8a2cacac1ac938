import { StyleSheet } from 'react-native';
import { isPictureName } from '../core';
import { Picture } from '../ui';

/** Light and shade over an emblem; optional. */
export function Overlay({ name }: { name: string }) {
  // The file is made for the editor; a table full of emblems would take all the memory of a small Android phone.
  return (
    isPictureName(name) && <Picture name={name} resizeMode="contain" resizeMethod="resize" style={styles.overlay} />
  );
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});
