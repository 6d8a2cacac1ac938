export { enterTeam } from './enterTeam';
export { useTeamList } from './search/useTeamList';
export { SearchInput } from './search/SearchInput';
export { SearchTeamChosenFilters } from './search/SearchTeamChosenFilters';
export { TeamList } from './transfers/TeamList';
export { type ApprovedTransfer, type JoinedTeam, ModalWelcomeTeam } from './notices/ModalWelcomeTeam';
export { Teammates } from './notices/Teammates';
