export { CountdownContainer } from './CountdownContainer';
export { useCountdownTime } from './useCountdownTime';
