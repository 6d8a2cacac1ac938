import { get, post } from '../core';
import type { PostBody } from '../protocol';

export const getTeams = () => get('teams');
export const searchTeams = (query: Record<string, string | number>) => get('teams/search', query);
export const getSquad = (teamId: number) => get(`teams/${teamId}/squad`);
export const getTeamHistory = (teamId: number) => get(`teams/${teamId}/history`);
export const getHallOfFame = (teamId: number) => get(`teams/${teamId}/hall-of-fame`);

export const joinTeam = (teamId: number) => post(`teams/${teamId}/join`);
export const applyToTeam = (teamId: number) => post(`teams/${teamId}/transfers/apply`);
export const cancelApplication = (teamId: number) => post(`teams/${teamId}/transfers/cancel`);

export const approveRequest = (teamId: number, userId: number) => post(`teams/${teamId}/transfers/approve`, { userId });
export const rejectRequest = (teamId: number, userId: number) => post(`teams/${teamId}/transfers/reject`, { userId });
export const appointCaptain = (teamId: number, userId: number) => post(`teams/${teamId}/appoint-captain`, { userId });
export const kickOut = (teamId: number, userId: number, reasonType: number) =>
  post(`teams/${teamId}/kick-out`, { userId, reasonType });

/** Only what changes. */
export type TeamDetails = PostBody<`teams/${number}/details`>;
export const saveTeamDetails = (teamId: number, details: TeamDetails) => post(`teams/${teamId}/details`, details);
export const getTeamDetails = (teamId: number) => get(`teams/${teamId}/details`);
export const getTeamKit = () => get('teams/recommended-shirt');

export const validateTeamName = (name: string) => post('teams/take-over/validate', { name });
export const takeOverTeam = (team: PostBody<'teams/take-over'>) => post('teams/take-over', team);
