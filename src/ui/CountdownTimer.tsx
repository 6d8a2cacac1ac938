import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { countdownText, useSecondsLeft } from './countdown';

interface CountdownTimerProps {
  /** "hh:mm:ss", or "mm:ss" for all minutes and seconds. */
  format?: 'hh:mm:ss' | 'mm:ss';
  /** Seconds that were left when the value arrived. */
  endsIn: number;
  updatedAt?: number;
  textStyle?: StyleProp<TextStyle>;
  /** Called once for each value that runs out. */
  onTimeExpired?: () => void;
}

export function CountdownTimer({ format, endsIn, updatedAt, textStyle, onTimeExpired }: CountdownTimerProps) {
  const secondsLeft = useSecondsLeft(endsIn, updatedAt);
  const isOver = secondsLeft <= 0;
  const expire = useEffectEvent(() => onTimeExpired?.());

  useEffect(() => {
    if (isOver) expire();
  }, [isOver, endsIn, updatedAt]);

  return (
    <Text style={textStyle} accessibilityRole="timer">
      {countdownText(secondsLeft, format)}
    </Text>
  );
}
