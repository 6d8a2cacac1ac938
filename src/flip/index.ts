export * from './components/CommonScreenBackground';
export * from './components/CourtPlayerPossession';
export * from './components/DirectionButtons';
export * from './components/FriendRow';
export * from './components/overlays';
export * from './components/RankingCells';
export * from './outcomes';
