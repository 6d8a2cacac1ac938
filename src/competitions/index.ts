export { HomeWithCompetitions } from './HomeWithCompetitions';
