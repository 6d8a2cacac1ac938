import { PixelRatio, Platform, StyleSheet } from 'react-native';

/** The thinnest line the screen can draw; the browser's own value is a whole point, three times too thick on a phone. */
export const hairline = Platform.OS === 'web' ? 1 / PixelRatio.get() : StyleSheet.hairlineWidth;
