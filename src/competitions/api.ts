import { get } from '../core';

export const getCompetitions = () => get('competitions');
export const getRankings = (competitionId: number) => get(`competitions/${competitionId}/rankings`);
export const getMatches = (competitionId: number) => get(`competitions/${competitionId}/matches`);
export const getNationalRankings = () => get('competitions/national-rankings');
export const getGlobalRankings = () => get('competitions/global-rankings');
