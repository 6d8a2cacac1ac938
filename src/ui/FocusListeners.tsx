import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent } from 'react';

interface FocusListenersProps {
  /** Each time the screen comes to the front, the first time included. */
  onDidFocus?: () => void;
  onDidBlur?: () => void;
  children?: ReactNode;
}

export function FocusListeners({ onDidFocus, onDidBlur, children }: FocusListenersProps) {
  const isFocused = useIsFocused();
  const focus = useEffectEvent(() => onDidFocus?.());
  const blur = useEffectEvent(() => onDidBlur?.());

  useEffect(() => {
    if (!isFocused) return;
    focus();
    return () => blur();
  }, [isFocused]);

  return children;
}
