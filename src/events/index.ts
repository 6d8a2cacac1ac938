export { AdventCalendarScreen } from './advent/AdventCalendarScreen';
export { CountdownContainer } from './CountdownContainer';
export { useCountdownTime } from './useCountdownTime';
