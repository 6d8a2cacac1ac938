import { PixelRatio, Platform, StyleSheet } from 'react-native';

/** The thinnest visible line. In browsers the library uses a whole point, which is three times too thick on a phone. */
export const hairline = Platform.OS === 'web' ? 1 / PixelRatio.get() : StyleSheet.hairlineWidth;
