import type { SearchFilters } from '../../protocol';
import { creator } from './creator';

export type TeamFilterType = keyof SearchFilters;
/** The position of the chosen option in each filter's list; 0 stands for any value. */
export type TeamFilters = Record<TeamFilterType, number>;

export const setSearchTeamFilters = creator<SearchFilters>('set_search_team_filters');
export const toggleSearchTeamFiltersMenu = creator<boolean>('toggle_search_team_filters_menu');
export const chooseTeamFilterMenu = creator<TeamFilterType | null>('choose_team_filter_menu');
export const updateJoinTeamFilters = creator<Partial<TeamFilters>>('update_join_team_filters');
export const setSearchedTeamName = creator<string>('set_searched_team_name');
export const setTeamFilters = creator('set_team_filters');
export const removeSearchTeamFilter = creator<TeamFilterType>('remove_search_team_filter');
export const resetSearchTeamFilters = creator('reset_search_team_filters');
