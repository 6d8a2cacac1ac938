import { Text, type TextProps } from 'react-native-svg';
import { fonts } from '../core';

interface ShirtNumberProps {
  number: string;
  color?: string;
}

/** The number on the jersey, for a drawing whose box is 0 0 300 300. */
export function ShirtNumber({ number, color }: ShirtNumberProps) {
  if (!number) return null;
  const digits: TextProps = {
    x: 150,
    y: 235,
    textAnchor: 'middle',
    fontFamily: fonts.shirtNumberFFB,
    fontSize: 134,
    fill: color ?? '#000',
  };
  return (
    <>
      <Text {...digits} stroke="#fff" strokeWidth={12}>
        {number}
      </Text>
      <Text {...digits} stroke="#000" strokeWidth={6}>
        {number}
      </Text>
    </>
  );
}
