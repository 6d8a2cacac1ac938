import { createAction } from '@reduxjs/toolkit';
import type { SearchFilters } from '../../protocol';

export type TeamFilterType = keyof SearchFilters;
/** The position of the chosen option in each filter's list; 0 stands for any value. */
export type TeamFilters = Record<TeamFilterType, number>;

export const setSearchTeamFilters = createAction<SearchFilters>('set_search_team_filters');
export const toggleSearchTeamFiltersMenu = createAction<boolean>('toggle_search_team_filters_menu');
export const chooseTeamFilterMenu = createAction<TeamFilterType | null>('choose_team_filter_menu');
export const updateJoinTeamFilters = createAction<Partial<TeamFilters>>('update_join_team_filters');
export const setSearchedTeamName = createAction<string>('set_searched_team_name');
export const setTeamFilters = createAction('set_team_filters');
export const removeSearchTeamFilter = createAction<TeamFilterType>('remove_search_team_filter');
export const resetSearchTeamFilters = createAction('reset_search_team_filters');
