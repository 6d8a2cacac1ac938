export { MatchPlayScreen } from './MatchPlayScreen';
export { GiftsScreen } from './gifts/GiftsScreen';
export { ShootingScreen } from './shot/ShootingScreen';
