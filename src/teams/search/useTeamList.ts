import { useLoad } from '../../core';
import type { GetRoutes } from '../../protocol';
import { getTeams } from '../api';
import { useTeamSearch } from './useTeamSearch';

type Offer = GetRoutes['teams'];

export interface TeamListOptions {
  onLoad?: (offer: Offer) => void;
  onFailure: (error: unknown) => void;
}

/** The teams that the server proposes, or those that the player searches for. */
export const useTeamList = ({ onLoad, onFailure }: TeamListOptions) => {
  const { answer: offer, ...proposal } = useLoad('teams', { request: getTeams, onAnswer: onLoad, onFailure });
  const search = useTeamSearch(onFailure);
  const { isLoading, hasFailed, loadAgain } = search.isWanted ? search : proposal;
  return {
    offer,
    teams: search.found ?? offer?.teams ?? [],
    isLoading,
    hasFailed,
    loadAgain,
    hasFoundNothing: search.found?.length === 0,
  };
};
