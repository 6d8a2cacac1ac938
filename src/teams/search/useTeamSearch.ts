import { useState } from 'react';
import { readState, tellFailure, useAppSelector, useLoad } from '../../core';
import type { TeamRow } from '../../protocol';
import { searchTeams } from '../api';
import { isFiltered, searchQuery } from './filters';

/** Searches by name and applied filters; null without a search. */
export const useTeamSearch = () => {
  const filters = useAppSelector(({ teamTransfers }) => teamTransfers.finalFilters);
  const name = useAppSelector(({ teamTransfers }) => teamTransfers.searchedTeamName);
  const [found, setFound] = useState<TeamRow[] | null>(null);
  const [search, setSearch] = useState({ filters, name, number: 1 });

  // Filters that are applied again start a new search, even if they are equal.
  if (search.filters !== filters || search.name !== name) setSearch({ filters, name, number: search.number + 1 });
  const isWanted = name !== '' || isFiltered(filters);
  if (!isWanted && found) setFound(null);

  const state = useLoad(isWanted ? search.number : 0, {
    request: () => searchTeams(searchQuery(filters, readState().teamTransfers.teamFilters, name)),
    onAnswer: ({ teams }) => setFound(teams),
    onFailure: (error, page) => tellFailure(error, 'teams/search', page),
  });
  return { found, isWanted, ...state };
};

export type TeamSearch = ReturnType<typeof useTeamSearch>;
