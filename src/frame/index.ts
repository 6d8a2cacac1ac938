export { CollectAnimation } from './collect/CollectAnimation';
export { collect, type Collectable, type CollectAnswer } from './collect/collect';
export { COLLECT_ANIMATION_TIME, flyRewards, type FlyingReward } from './collect/flyRewards';
export { useCollect } from './collect/useCollect';
export * from './CommonScreenBackground';
export * from './competitions/CompetitionRules';
export { ContentWithRules } from './competitions/ContentWithRules';
export * from './competitions/MatchdayContainer';
export * from './competitions/MatchRowContainer';
export * from './competitions/statusPanes';
export * from './celebration/ConfettiAnimation';
export { getGiftOpenAnimation, GiftOpenAnimation } from './celebration/GiftOpenAnimation';
export { COUNTED, LANDING, Landing, LastToCome, useHasPassed } from './celebration/Landing';
export { Rays } from './celebration/Rays';
export * from './dialogs/LoadedDialog';
export * from './dialogs/ModalError';
export * from './dialogs/ModalExitApp';
export { FlightTarget } from './header/FlightTarget';
export { Header, headerBarHeight } from './header/Header';
export { Ticker } from './header/Ticker';
export { type GameScreens, ScreenTable, useScreenFrame } from './gameScreens';
export * from './hints';
export * from './LoadedView';
export * from './LoadFailure';
export { BottomMenu } from './menu/BottomMenu';
export { hasNewMessage } from './menu/menuAlerts';
export * from './modal/CloseModalButton';
export { ExplainedHeader } from './modal/ExplainedHeader';
export * from './modal/LargeModal';
export { later } from './modal/later';
export * from './modal/ModalBackdrop';
export {
  drawnElsewhere,
  type ModalKind,
  type ModalKinds,
  ModalSystem,
  ModalTable,
  useCanOpen,
} from './modal/ModalSystem';
export * from './modal/plates';
export * from './modal/StandardModal';
export * from './NotificationToast';
export { CollectButton, type CollectButtonProps } from './rewards/CollectButton';
export { CollectRewards } from './rewards/CollectRewards';
export { amountText, REWARD_KINDS, spokenReward } from './rewards/rewardKinds';
export { RewardRow, type RewardRowProps } from './rewards/RewardRow';
export * from './rows/FriendRow';
export * from './rows/playerCells';
export * from './rows/PlayerRowContainer';
export * from './rows/teamCells';
export { PLAYER_AVATAR_HEIGHT, PLAYER_ROW_HEIGHT, rankingWidths, ROW_INSET } from './rows/widths';
export * from './SettingsBar';
export * from './trophies/CompetitionTeam';
export * from './trophies/ProfileHistoryTrophy';
export * from './trophies/ProfileTrophy';
export { TrophiesTooltip } from './trophies/TrophiesTooltip';
export { TrophyFigure } from './trophies/TrophyFigure';
export { hardTextShadow, softTextShadow } from '../ui';
export { useGameNavigation } from './useGameNavigation';
