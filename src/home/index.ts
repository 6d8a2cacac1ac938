export { collectNews } from './api';
export { CardHeader as MatchCardHeader } from './cards/match/CardHeader';
export { TrainingButtonStatus } from './cards/training/TrainingCardButton';
export { useHasStarted } from './cards/useHasStarted';
export { HomeScreen } from './HomeScreen';
export {
  resetHomeScreenReducer,
  setHomeScreenAcademies,
  setHomeScreenAcademyCollected,
  setHomeScreenAcademyFinished,
  setHomeScreenMatchCollected,
  setHomeScreenMvpAlerts,
  setHomeScreenTrainingCollected,
  toggleHomeScreenCompetitionsList,
} from './homeScreen.slice';
export { GIFT_ICONS } from './news/giftKinds';
export { useIsTrainingEvent } from './useIsTrainingEvent';
