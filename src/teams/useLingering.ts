export { useLingering } from '../ui';
