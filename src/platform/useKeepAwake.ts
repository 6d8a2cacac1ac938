import { useEffect } from 'react';
import { keepAwake } from './keepAwake';

/** Keeps the screen on while the component is mounted and `isOn` is true. */
export const useKeepAwake = (isOn = true) => useEffect(() => (isOn ? keepAwake() : undefined), [isOn]);
