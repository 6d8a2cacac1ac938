import { Path } from 'react-native-svg';
import { glyph, pen } from './vectorIcon';

export const AppleIcon = glyph({ width: 437, height: 512, color: 'black' }, (color) => (
  <Path
    fill={color}
    fillRule="evenodd"
    transform="translate(-37.5 0) scale(21.333)"
    d="M12.152 6.896c-.948 0-2.415-1.078-3.96-1.04-2.04.027-3.91 1.183-4.961 3.014-2.117 3.675-.546 9.103 1.519 12.09 1.013 1.454 2.208 3.09 3.792 3.039 1.52-.065 2.09-.987 3.935-.987 1.831 0 2.35.987 3.96.948 1.637-.026 2.676-1.48 3.676-2.948 1.156-1.688 1.636-3.325 1.662-3.415-.039-.013-3.182-1.221-3.22-4.857-.026-3.04 2.48-4.494 2.597-4.559-1.429-2.09-3.623-2.324-4.39-2.376-2-.156-3.675 1.09-4.61 1.09zM15.53 3.83c.843-1.012 1.4-2.427 1.245-3.83-1.207.052-2.662.805-3.532 1.818-.78.896-1.454 2.338-1.273 3.714 1.338.104 2.715-.688 3.559-1.701"
  />
));

export const FacebookIcon = glyph(
  { width: 17, height: 33, color: 'white' },
  'M11 33V18.2H15.9L16.7 12.3H11V8.7C11 7 11.5 5.8 13.9 5.8H17V.6C16.5.5 14.7.4 12.6.4 8.1.4 5 3.1 5 8.1V12.3H0V18.2H5V33Z',
);

export const FacebookFilledIcon = glyph(
  { width: 52, height: 52, color: 'white' },
  'M26 0A26 26 0 0 0 21.7 51.64V33.5H15.1V26H21.7V20.3C21.7 13.7 25.6 10.1 31.6 10.1 34.5 10.1 37.5 10.6 37.5 10.6V17H34.2C30.9 17 29.9 19 29.9 21.1V26H37.2L36 33.5H29.9V51.7A26 26 0 0 0 26 0Z',
);

export const AttentionIcon = glyph(
  { width: 63, height: 56 },
  'M18.5 0H44.5A5 5 0 0 1 48.8 2.5L62 25.5A5 5 0 0 1 62 30.5L48.8 53.5A5 5 0 0 1 44.5 56H18.5A5 5 0 0 1 14.2 53.5L1 30.5A5 5 0 0 1 1 25.5L14.2 2.5A5 5 0 0 1 18.5 0ZM27.5 12 28.7 33H34.3L35.5 12ZM31.5 37.2A3.9 3.9 0 1 0 31.51 37.2Z',
);

/** Fits a triangle; the mark's foot is its dot. */
export const TriangleAlert = glyph({ width: 54, height: 49 }, (color) => (
  <>
    <Path
      d="M27 4.5 50 45.5H4Z"
      fill="none"
      stroke={color}
      strokeWidth={4}
      strokeMiterlimit={10}
      strokeLinejoin="round"
    />
    <Path d="M24.2 17H29.8L28.9 32H25.1ZM27 34.5A2.9 2.9 0 1 1 26.99 34.5Z" fill={color} />
  </>
));

export const StopErrorAlert = glyph({ width: 56, height: 57 }, (color) => (
  <>
    <Path d="M19.5 20 36.5 37M36.5 20 19.5 37" {...pen(color, 6.5)} />
    <Path
      d="M17.5 3H38.5L53 17.8V39.2L38.5 54H17.5L3 39.2V17.8Z"
      fill="none"
      stroke={color}
      strokeWidth={4}
      strokeLinejoin="round"
    />
  </>
));

export const InfoIcon = glyph({ width: 50, height: 50 }, (color) => (
  <>
    <Path d="M25 3.5A21.5 21.5 0 1 1 24.99 3.5Z" {...pen(color, 4.5)} />
    <Path d="M25 23.5V35.5M25 14.7V14.8" {...pen(color, 5.5)} />
  </>
));

export const PrivacyIcon = glyph({ width: 50, height: 50 }, (color) => (
  <>
    <Path d="M25 3 44 9.5V23C44 35 36 43 25 47 14 43 6 35 6 23V9.5Z" {...pen(color, 4.5)} />
    <Path d="M16.5 24.5 22.8 30.8 34 19" {...pen(color, 5)} />
  </>
));

export const LegalIcon = glyph({ width: 40, height: 49 }, (color) => (
  <>
    <Path
      d="M5 2.5H35A2.5 2.5 0 0 1 37.5 5V32.5L24 46.5H5A2.5 2.5 0 0 1 2.5 44V5A2.5 2.5 0 0 1 5 2.5Z"
      {...pen(color, 4)}
    />
    <Path d="M37 32.5H26.5A2.5 2.5 0 0 0 24 35V46Z" fill={color} />
    <Path d="M10.5 12.5H29.5M10.5 20.5H29.5M10.5 28.5H19" {...pen(color, 3.5)} />
  </>
));

export const HelpIcon = glyph({ width: 50, height: 51 }, (color) => (
  <>
    <Path
      d="M21 2.5H43.5A4 4 0 0 1 47.5 6.5V26A4 4 0 0 1 43.5 30H37.5L30.5 36V30H21A4 4 0 0 1 17 26V6.5A4 4 0 0 1 21 2.5Z"
      {...pen(color, 3.8)}
    />
    <Path d="M28.2 12A4.2 4.2 0 1 1 34 15.9C32.8 16.5 32.3 17.2 32.3 18.6M32.3 23.9V24" {...pen(color, 3.5)} />
    <Path d="M10.5 17H6.5A4 4 0 0 0 2.5 21V36.5A4 4 0 0 0 6.5 40.5H12V48L20.5 40.5H28" {...pen(color, 3.8)} />
  </>
));
