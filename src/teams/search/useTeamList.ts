import { tellFailure, useLoad } from '../../core';
import type { GetRoutes } from '../../protocol';
import { getTeams } from '../api';
import { useTeamSearch } from './useTeamSearch';

type Offer = GetRoutes['teams'];

/** The teams that the server suggests, or the results of the player's search. */
export const useTeamList = (onLoad?: (offer: Offer) => void) => {
  const { answer: offer, ...proposal } = useLoad('teams', {
    request: getTeams,
    onAnswer: onLoad,
    onFailure: (error, page) => tellFailure(error, 'teams', page),
  });
  const search = useTeamSearch();
  const { isLoading, failure, loadAgain } = search.isWanted ? search : proposal;
  return {
    offer,
    teams: search.found ?? offer?.teams ?? [],
    isLoading,
    failure,
    loadAgain,
    hasFoundNothing: search.found?.length === 0,
    search,
  };
};
