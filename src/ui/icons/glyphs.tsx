import { G, Path } from 'react-native-svg';
import { glyph, pen } from './vectorIcon';

export const HourglassIcon = glyph({ width: 25, height: 33 }, (color) => (
  <>
    <Path
      d="M1.5 0H23.5A1.5 1.5 0 0 1 23.5 4H1.5A1.5 1.5 0 0 1 1.5 0ZM1.5 29H23.5A1.5 1.5 0 0 1 23.5 33H1.5A1.5 1.5 0 0 1 1.5 29Z"
      fill={color}
    />
    <Path
      d="M4 4V8.5C4 13 10 13.8 10 16.5S4 20 4 24.5V29M21 4V8.5C21 13 15 13.8 15 16.5S21 20 21 24.5V29"
      {...pen(color, 2.4)}
    />
    <Path
      d="M7 8.5H18C17.5 12 13 12.5 12.5 16 12 12.5 7.5 12 7 8.5ZM6.8 27.5C7 23.5 11 22.5 12.5 20.5 14 22.5 18 23.5 18.2 27.5Z"
      fill={color}
    />
  </>
));

export const ClockIcon = glyph({ width: 52, height: 52 }, (color) => (
  <>
    <Path d="M26 3.5A22.5 22.5 0 1 1 25.99 3.5Z" {...pen(color, 6)} />
    <Path d="M26 13V26H36.5" {...pen(color, 5.5)} />
  </>
));

export const PlayersIcon = glyph(
  { width: 38, height: 32, color: 'rgb(232, 232, 232)' },
  'M19 1A6.5 6.5 0 1 1 18.99 1ZM7.5 16C13 16 19 16 19 16 25.5 16 29 21 29.5 31H8.5C9 21 12.5 16 19 16M7.2 6.5A4.5 4.5 0 1 1 7.19 6.5ZM30.8 6.5A4.5 4.5 0 1 1 30.79 6.5ZM7.2 17.5C8.5 17.5 9.6 17.8 10.5 18.3 8 20.8 6.7 23.7 6.3 27H0C.3 20.8 2.8 17.5 7.2 17.5ZM30.8 17.5C29.5 17.5 28.4 17.8 27.5 18.3 30 20.8 31.3 23.7 31.7 27H38C37.7 20.8 35.2 17.5 30.8 17.5Z',
);

export const PaperPlaneIcon = glyph(
  { width: 100, height: 100 },
  'M10.5 11.3 94.5 46.8C97.5 48 97.5 52 94.5 53.2L10.5 88.7C7.5 90 4.5 87 5.5 84L14 56.5 58 50 14 43.5 5.5 16C4.5 13 7.5 10 10.5 11.3Z',
);

export const ExitIcon = glyph({ width: 50, height: 50 }, (color) => (
  <>
    <Path
      d="M19 13.5V6.5A3.5 3.5 0 0 1 22.5 3H42.5A3.5 3.5 0 0 1 46 6.5V43.5A3.5 3.5 0 0 1 42.5 47H22.5A3.5 3.5 0 0 1 19 43.5V36.5"
      {...pen(color, 4.5)}
    />
    <Path d="M32.5 25H5M13.5 15.5 4 25 13.5 34.5" {...pen(color, 5)} />
  </>
));

export const XIcon = glyph({ width: 73, height: 74 }, (color) => (
  <Path d="M11.5 12 61.5 62M61.5 12 11.5 62" {...pen(color, 21)} />
));

export const CopyIcon = glyph({ width: 37, height: 40 }, (color) => (
  <>
    <Path d="M15 10.5H26.5L35 19V36A2 2 0 0 1 33 38H15A2 2 0 0 1 13 36V12.5A2 2 0 0 1 15 10.5Z" {...pen(color, 3.2)} />
    <Path d="M26 10.5V17.5A2 2 0 0 0 28 19.5H35Z" fill={color} />
    <Path d="M8 29.5H4A2 2 0 0 1 2 27.5V4A2 2 0 0 1 4 2H20A2 2 0 0 1 22 4V5.5" {...pen(color, 3.2)} />
  </>
));

export const BinIcon = glyph(
  { width: 39, height: 50 },
  'M13.5 0H25.5L27.5 3.5H36.5A2.5 2.5 0 0 1 39 6V9.5H0V6A2.5 2.5 0 0 1 2.5 3.5H11.5ZM3 13H36L33.7 46.8A3.5 3.5 0 0 1 30.2 50H8.8A3.5 3.5 0 0 1 5.3 46.8ZM11 20V43H14.2V20ZM17.9 20V43H21.1V20ZM24.8 20V43H28V20Z',
);

export const EditIcon = glyph(
  { width: 49, height: 48 },
  'M5.8 30.2 29.8 6.2 42.3 18.7 18.3 42.7 3.6 47.1C2.3 47.5 1 46.2 1.4 44.9ZM32.6 3.4 34.3 1.7A5.6 5.6 0 0 1 42.2 1.7L46.8 6.3A5.6 5.6 0 0 1 46.8 14.2L45.1 15.9Z',
);

export const LanguageIcon = glyph({ width: 50, height: 50 }, (color) => (
  <>
    <Path
      fill={color}
      fillRule="evenodd"
      d="M4.5 1H27.5A3.5 3.5 0 0 1 31 4.5V27.5A3.5 3.5 0 0 1 27.5 31H4.5A3.5 3.5 0 0 1 1 27.5V4.5A3.5 3.5 0 0 1 4.5 1ZM13.9 6.5 7 25.5H11L12.4 21.3H19.6L21 25.5H25L18.1 6.5ZM13.6 17.7H18.4L16 10.5Z"
    />
    <Path
      d="M36 18.5H44.5A3 3 0 0 1 47.5 21.5V44.5A3 3 0 0 1 44.5 47.5H21.5A3 3 0 0 1 18.5 44.5V36"
      {...pen(color, 3.2)}
    />
    <Path
      d="M27.5 34.5H43M35.5 31V34.5M39.5 34.5C38.5 38.5 34 42 29.5 43.3M31.5 34.5C32.5 38.5 37 42 41.5 43.3"
      {...pen(color, 2.4)}
    />
  </>
));

export const SearchIcon = glyph({ width: 60, height: 60 }, (color) => (
  <>
    <Path d="M25 5.5A19.5 19.5 0 1 1 24.99 5.5Z" {...pen(color, 8)} />
    <Path d="M40.5 40.5 53.5 53.5" {...pen(color, 10)} />
  </>
));

export const LettersIcon = glyph(
  { width: 48.5, height: 37.6 },
  'M10.6 0H16.9L27.5 37.6H21.1L18.6 28.4H8.9L6.4 37.6H0ZM10.3 22.9H17.2L13.75 10ZM36.5 13.5H41.5L48.5 37.6H43.4L41.9 31.9H36.1L34.6 37.6H29.5ZM37.1 27.7H40.9L39 20.3Z',
);

export const ShirtIcon = glyph(
  { width: 217.62, height: 302.69, aspectRatio: 218 / 303 },
  'M40 0H70C74 32 90 48 108.8 48S143.6 32 147.6 0H177.6C178 52 190 88 217.6 104V290A12.7 12.7 0 0 1 205 302.7H12.7A12.7 12.7 0 0 1 0 290V104C27.6 88 39.6 52 40 0ZM66 146 48 160V184L66 172V244H92V134H82ZM142 146 124 160V184L142 172V244H168V134H158Z',
);

const QUARTERS = [0, 90, 180, 270];

export const RoundaboutIcon = glyph({ width: 76, height: 76 }, (color) => (
  <G>
    {QUARTERS.map((angle) => (
      <G key={angle} transform={`rotate(${angle} 38 38)`}>
        <Path d="M13.5 24.5A28 28 0 0 1 36 10" {...pen(color, 8)} strokeLinecap="butt" />
        <Path d="M35 0 51 10.2 35 20.5Z" fill={color} />
      </G>
    ))}
  </G>
));

export const CheckIcon = glyph({ width: 65, height: 46 }, (color) => (
  <Path d="M7 23.5 23 39 58 7" {...pen(color, 13)} />
));
