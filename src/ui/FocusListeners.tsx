import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent } from 'react';

interface FocusListenersProps {
  /** Called each time the screen comes to the front, also the first time. */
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
