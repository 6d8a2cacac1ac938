import { useSyncExternalStore } from 'react';
import {
  Dimensions,
  PixelRatio,
  Platform,
  StyleSheet,
  type ImageStyle,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { hasNotch } from '../platform/device';
import { createListeners } from './listeners';

const GRID_WIDTH = 480;
const GRID_HEIGHT = 360;
const REFERENCE_RATIO = 16 / 9;
/** Width by height. In a wider window the game keeps this shape. */
const WIDEST = 3 / 4;
/** Width by height of the picture across a modal. */
export const MODAL_PICTURE_RATIO = 1040 / 409;

const FONT_SIZES = [20, 18, 16, 14, 12, 10, 8, 6, 4] as const;
type Step = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9;
type TextStyleName = `${'p' | 'h'}${Step}` | `${'p' | 'h'}${Step}small`;
type TextStyles = Record<TextStyleName, { color: string; fontFamily: string; fontSize: number }>;

export const fonts = {
  mainFF: 'Play-Regular',
  mainFFB: 'Play-Bold',
  shirtNumberFFB: 'SairaCondensed-Bold',
} as const;

export const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'] as const;

export const isIphoneXDevice = hasNotch();

/** The safe-area insets at the top and bottom of the window; they take effect at the next `resetDimensions`. */
export const notchPadding = {
  top: 0,
  bottom: 0,
  setTop(top: number) {
    this.top = top;
  },
  setBottom(bottom: number) {
    this.bottom = bottom;
  },
};

/** All sizes that depend on the screen. There is one record for each screen size; views read it through `useScale`. */
export interface Scale {
  /** Of the game, which may be narrower than its window. */
  viewportWidth: number;
  viewportHeight: number;
  /** With what lies behind an iPhone's camera and its bar at the foot, where the game is drawn, too. */
  screenHeight: number;
  /** Vertical design units to pixels: 360 down the usable height. */
  vspt: (units: number) => number;
  /** Horizontal design units to pixels: 480 across the usable width. */
  hspt: (units: number) => number;
  /** Like `vspt`, for fonts and line heights: makes up for the text size set on the phone, which would enlarge them. */
  letters: (units: number) => number;
  /** 1 where the usable height is 16/9 of the width, below 1 on longer screens. */
  aspectRatioScale: number;
  /** 1 on phones; on tablets what `aspectRatioScale` enlarges must shrink by this in a box that does not grow with it. */
  boxShrink: number;
  HEADER_HEIGHT: number;
  MENU_HEIGHT: number;
  /** The bar on top of a large modal. */
  MODAL_HEADER_BAR_HEIGHT: number;
  /** Below the header of a large modal. */
  MODAL_LARGE_CONTENT_CONTAINER_HEIGHT: number;
  /** A whole large modal: its header picture and its content. */
  MODAL_STANDARD_HEIGHT: number;
  /** Covered by the system's bars and the camera. */
  notchTop: number;
  notchBottom: number;
  text: TextStyles;
}

const buildTextStyles = (letters: Scale['letters'], aspectRatioScale: number) => {
  const styles: Partial<TextStyles> = {};
  FONT_SIZES.forEach((size, index) => {
    const step = (index + 1) as Step;
    const sized = (fontFamily: string, design: number) => ({
      color: '#fff',
      fontFamily,
      fontSize: letters(design) * aspectRatioScale,
    });
    styles[`p${step}`] = sized(fonts.mainFF, size);
    styles[`h${step}`] = sized(fonts.mainFFB, size);
    styles[`p${step}small`] = sized(fonts.mainFF, size - 1);
    styles[`h${step}small`] = sized(fonts.mainFFB, size - 1);
  });
  return styles as TextStyles;
};

/** An upright window is filled as far as the layout allows; in a lying one the game has the shape of a phone. */
const widthIn = (width: number, height: number) =>
  Math.min(width, Math.round(height * (width > height ? 1 / REFERENCE_RATIO : WIDEST)));

const measure = (): Scale => {
  const window = Dimensions.get('window');
  const viewportHeight = window.height - notchPadding.top - notchPadding.bottom;
  const viewportWidth = widthIn(window.width, viewportHeight);
  const vspt = (units: number) => Math.round((units * viewportHeight) / GRID_HEIGHT);
  const hspt = (units: number) => Math.round((units * viewportWidth) / GRID_WIDTH);
  const fontScale = PixelRatio.getFontScale();
  const letters = (units: number) => vspt(units / fontScale);
  const aspectRatioScale = REFERENCE_RATIO / (viewportHeight / viewportWidth);
  return {
    viewportWidth,
    viewportHeight,
    // On Android the game ends at the system's bars.
    screenHeight: Platform.OS === 'android' ? viewportHeight : window.height,
    vspt,
    hspt,
    letters,
    aspectRatioScale,
    boxShrink: 1 / Math.max(1, aspectRatioScale),
    HEADER_HEIGHT: viewportHeight * 0.045 + (isIphoneXDevice ? notchPadding.top : 0),
    MENU_HEIGHT: viewportHeight * 0.066 + (isIphoneXDevice ? notchPadding.bottom - 15 : 0),
    MODAL_HEADER_BAR_HEIGHT: vspt(15),
    MODAL_LARGE_CONTENT_CONTAINER_HEIGHT: vspt(218),
    MODAL_STANDARD_HEIGHT: vspt(218) + (0.96 * viewportWidth) / MODAL_PICTURE_RATIO,
    notchTop: Platform.OS === 'android' ? 0 : notchPadding.top,
    notchBottom: Platform.OS === 'android' ? 0 : notchPadding.bottom,
    text: buildTextStyles(letters, aspectRatioScale),
  };
};

let scale = measure();
const { notify, subscribe } = createListeners();

export const resetDimensions = () => {
  scale = measure();
  notify();
};

Dimensions.addEventListener('change', resetDimensions);

/** For code outside views; call it when the value is needed, as the screen may change. */
export const getScale = () => scale;
export const vspt = (units: number) => scale.vspt(units);
export const hspt = (units: number) => scale.hspt(units);

export const useScale = () => useSyncExternalStore(subscribe, getScale, getScale);

type NamedStyles<Styles> = { [Name in keyof Styles]: ViewStyle | TextStyle | ImageStyle };

/** Returns a hook for styles that depend on the screen. They are built once for each screen size and shared by all views. */
export const createStyles = <Styles extends NamedStyles<Styles> | NamedStyles<Record<string, unknown>>>(
  build: (scale: Scale) => Styles & NamedStyles<Styles>,
) => {
  const built = new WeakMap<Scale, Styles>();
  return () => {
    const current = useScale();
    let styles = built.get(current);
    if (!styles) {
      styles = StyleSheet.create<Styles>(build(current));
      built.set(current, styles);
    }
    return styles;
  };
};

export const gstyles = StyleSheet.create({
  containerFull: { flex: 1, height: '100%', width: '100%' },
  contentCentered: { alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row' },
  flex1: { flex: 1 },
});
