import { useId } from 'react';
import { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { Picture } from '../Picture';
import { SvgIconWrapper } from './SvgIconWrapper';
import { type IconProps, pen, pictureIcon } from './vectorIcon';

const GOOGLE = [
  [
    '#4285f4',
    'M22.56 12.25c0-.78-.07-1.53-.2-2.25H12v4.26h5.92c-.26 1.37-1.04 2.53-2.21 3.31v2.77h3.57c2.08-1.92 3.28-4.74 3.28-8.09z',
  ],
  [
    '#34a853',
    'M12 23c2.97 0 5.46-.98 7.28-2.66l-3.57-2.77c-.98.66-2.23 1.06-3.71 1.06-2.86 0-5.29-1.93-6.16-4.53H2.18v2.84C3.99 20.53 7.7 23 12 23z',
  ],
  [
    '#fbbc02',
    'M5.84 14.09c-.22-.66-.35-1.36-.35-2.09s.13-1.43.35-2.09V7.07H2.18C1.43 8.55 1 10.22 1 12s.43 3.45 1.18 4.93l2.85-2.22.81-.62z',
  ],
  [
    '#ea4335',
    'M12 5.38c1.62 0 3.06.56 4.21 1.64l3.15-3.15C17.45 2.09 14.97 1 12 1 7.7 1 3.99 3.47 2.18 7.07l3.66 2.84c.87-2.6 3.3-4.53 6.16-4.53z',
  ],
] as const;

export const GoogleIcon = pictureIcon({ width: 372, height: 380 }, () =>
  GOOGLE.map(([color, part]) => (
    <Path key={color} d={part} fill={color} transform="scale(17.27) translate(-1.01 -1)" />
  )),
);

function Plus() {
  const id = useId();
  return (
    <>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={49.72} y1={0} x2={49.72} y2={103.95}>
          <Stop offset={0} stopColor="#f9ecd1" />
          <Stop offset={0.67} stopColor="#e1a92a" />
          <Stop offset={1} stopColor="#e0a726" />
        </LinearGradient>
      </Defs>
      <Path d="M35 0H64V37H99V67H64V104H35V67H0V37H35Z" fill={`url(#${id})`} />
    </>
  );
}

export const PlusIcon = pictureIcon({ width: 99, height: 104 }, () => <Plus />);

function DownTriangle() {
  const id = useId();
  return (
    <>
      <Defs>
        <LinearGradient id={id} x1={0} y1={0} x2={0} y2={1}>
          <Stop offset={0} stopColor="#EFEFEF" />
          <Stop offset={1} stopColor="#928F8F" />
        </LinearGradient>
      </Defs>
      <Path
        d="M4 0H56C59.5 0 61 3 58.5 5.5L33 30.6C31 32.5 29 32.5 27 30.6L1.5 5.5C-1 3 .5 0 4 0Z"
        fill={`url(#${id})`}
      />
    </>
  );
}

export const DownFullArrowIcon = pictureIcon({ width: 60, height: 32 }, () => <DownTriangle />);

export const TakeOverTeamIcon = pictureIcon({ width: 114, height: 108 }, () => (
  <>
    <Path d="M57 6 108 43 88.5 102H25.5L6 43Z" {...pen('#ffffff', 7)} strokeDasharray="16 13.500" />
    <Path d="M57 39V79M37 59H77" {...pen('#ffffff', 10)} />
  </>
));

/** Square, though its drawing is narrower. */
export const DataConsentIcon = pictureIcon({ width: 45, height: 54, aspectRatio: 1 }, () => (
  <>
    <Path d="M22.5 3 42 9.5V26C42 38.5 33 47 22.5 51 12 47 3 38.5 3 26V9.5Z" {...pen('#fff', 4.5)} />
    <Path
      d="M22.5 14.5A6.2 6.2 0 1 1 22.49 14.5ZM12 37.5C12 31.5 16 29 22.5 29S33 31.5 33 37.5C30 41 26.5 43.5 22.5 45.2 18.5 43.5 15 41 12 37.5Z"
      fill="#fff"
    />
  </>
));

export function MvpPointIcon({ propStyles }: IconProps) {
  return (
    <SvgIconWrapper propStyles={propStyles} aspectRatio={60 / 57}>
      <Picture name="icon_mvp_point" resizeMode="contain" style={{ width: '100%', height: '100%' }} />
    </SvgIconWrapper>
  );
}

export function HintIcon({ propStyles }: IconProps) {
  return (
    <SvgIconWrapper propStyles={propStyles} aspectRatio={1}>
      <Picture name="HintIcon" resizeMode="contain" style={{ width: '100%', height: '100%' }} />
    </SvgIconWrapper>
  );
}
