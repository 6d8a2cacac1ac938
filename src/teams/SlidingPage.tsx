export { SlidingPage } from '../ui';
