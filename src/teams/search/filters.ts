import type { SearchFilters } from '../../protocol';
import type { TeamFilters, TeamFilterType } from '../teamTransfers.slice';

export const FILTER_TYPE_TEAM_LEVEL = 1;
export const FILTER_TYPE_TEAM_COUNTRY = 2;
export const FILTER_TYPE_NUMBER_OF_PLAYERS = 3;
export const FILTER_TYPE_TEAM_STATUS = 4;
export const FILTER_TYPE_MINIMUM_PLAYER_LEVEL = 5;

export const FILTER_TYPES = [1, 2, 3, 4, 5] as const satisfies readonly TeamFilterType[];

/** How the server calls each filter, and how the player does. */
export const MENU_OPTIONS: Record<TeamFilterType, { label: string; name: string }> = {
  [FILTER_TYPE_TEAM_LEVEL]: { label: 'teamLevel', name: 'Team Level' },
  [FILTER_TYPE_TEAM_COUNTRY]: { label: 'teamCountry', name: 'Team Country' },
  [FILTER_TYPE_NUMBER_OF_PLAYERS]: { label: 'numberOfPlayers', name: 'Number of players' },
  [FILTER_TYPE_TEAM_STATUS]: { label: 'status', name: 'Status' },
  [FILTER_TYPE_MINIMUM_PLAYER_LEVEL]: { label: 'minimumPlayerLevel', name: 'Minimum player level' },
};

export const isFiltered = (filters: TeamFilters) => FILTER_TYPES.some((type) => filters[type] !== 0);

/** The server takes positions, and for a country its id. */
export const searchQuery = (filters: TeamFilters, options: SearchFilters | null, teamName: string) => {
  const chosen = FILTER_TYPES.map((type) => {
    const country = type === FILTER_TYPE_TEAM_COUNTRY && options?.[type][filters[type]];
    return [MENU_OPTIONS[type].label, country ? country.id : filters[type]];
  });
  return { ...Object.fromEntries(chosen), teamName } as Record<string, string | number>;
};

/** Boundaries stand for the ranges between them, and for what lies below the first and above the last. */
const rangeText = (boundaries: readonly number[], position: number) => {
  if (position === 1) return `<${boundaries[1]}`;
  if (position === boundaries.length - 1) return `${boundaries[position]}+`;
  return `${boundaries[position - 1]}-${boundaries[position]}`;
};

/** What a choice says; a country's name is shown as it is, everything else is translated. */
export const filterText = (options: SearchFilters, type: TeamFilterType, position: number): string => {
  if (position === 0) return 'Any';
  switch (type) {
    case FILTER_TYPE_TEAM_COUNTRY:
      return options[type][position]?.name ?? '';
    case FILTER_TYPE_TEAM_STATUS:
      return options[type][position] === 2 ? 'Request' : 'Open';
    case FILTER_TYPE_MINIMUM_PLAYER_LEVEL:
      return `${options[type][position]}+`;
    default:
      return rangeText(options[type], position);
  }
};
