export { CountdownContainer } from './CountdownContainer';
