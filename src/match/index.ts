export * from './mergeGains';
export { HeaderCompetitionBg } from './header/HeaderCompetitionBg';
export { MatchHeaderScore } from './header/MatchHeaderScore';
export { MatchInfoBackground } from './header/MatchInfoBackground';
export { TeamOnlinePlayersCount } from './header/TeamOnlinePlayersCount';
export { LiveView } from './LiveView';
export {
  addMatchPlayStory,
  addPossessionAlert,
  finishMatchPlay,
  setMatchScore,
  updateMatchDetails,
} from './matchScreen.slice';
export { MatchPlayPossessionBar } from './possession/MatchPlayPossessionBar';
export { MatchPlayScore } from './possession/MatchPlayScore';
export { AwayPointsIncreaseEvents, HomePointsIncreaseEvents } from './possession/PossessionAlerts';
export { MatchPlayThrowsCount } from './possession/ThrowsCount';
export { MatchResult } from './result/MatchResult';
export * from './sides';
export { FinishedPlayStory } from './story/FinishedPlayStory';
export { LiveThrows } from './story/LiveThrows';
