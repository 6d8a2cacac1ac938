import type { SearchFilters } from '../../protocol';
import type { TeamFilters, TeamFilterType } from '../teamTransfers.slice';

export const FILTER_TYPE_TEAM_LEVEL = 1;
export const FILTER_TYPE_TEAM_COUNTRY = 2;
export const FILTER_TYPE_NUMBER_OF_PLAYERS = 3;
export const FILTER_TYPE_TEAM_STATUS = 4;
export const FILTER_TYPE_MINIMUM_PLAYER_LEVEL = 5;

export const FILTER_TYPES = [1, 2, 3, 4, 5] as const satisfies readonly TeamFilterType[];

/** Each filter's name in requests (`label`) and on screen (`name`). */
export const MENU_OPTIONS: Record<TeamFilterType, { label: string; name: string }> = {
  [FILTER_TYPE_TEAM_LEVEL]: { label: 'teamLevel', name: 'Team Level' },
  [FILTER_TYPE_TEAM_COUNTRY]: { label: 'teamCountry', name: 'Team Country' },
  [FILTER_TYPE_NUMBER_OF_PLAYERS]: { label: 'numberOfPlayers', name: 'Number of players' },
  [FILTER_TYPE_TEAM_STATUS]: { label: 'status', name: 'Status' },
  [FILTER_TYPE_MINIMUM_PLAYER_LEVEL]: { label: 'minimumPlayerLevel', name: 'Minimum player level' },
};

export const isFiltered = (filters: TeamFilters) => FILTER_TYPES.some((type) => filters[type] !== 0);

/** The server expects the positions of the options, but the id of a country. */
export const searchQuery = (filters: TeamFilters, options: SearchFilters | null, teamName: string) => {
  const chosen = FILTER_TYPES.map((type) => {
    const country = type === FILTER_TYPE_TEAM_COUNTRY && options?.[type][filters[type]];
    return [MENU_OPTIONS[type].label, country ? country.id : filters[type]];
  });
  return { ...Object.fromEntries(chosen), teamName } as Record<string, string | number>;
};

/** The text of a range between two boundaries, below the first one or above the last one. */
const rangeText = (boundaries: readonly number[], position: number) => {
  if (position === 1) return `<${boundaries[1]}`;
  if (position === boundaries.length - 1) return `${boundaries[position]}+`;
  return `${boundaries[position - 1]}-${boundaries[position]}`;
};

/** The text of an option. Everything but the names of countries is translated. */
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
