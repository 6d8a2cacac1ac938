import { useEffect } from 'react';
import { keepAwake } from './keepAwake';

/** The screen stays lit while the view is there and `isOn`. */
export const useKeepAwake = (isOn = true) => useEffect(() => (isOn ? keepAwake() : undefined), [isOn]);
