import { get, post } from '../core';
import type { Id } from '../protocol';

/** The player's own qualifier; the server creates it at the first request. */
const getQualifier = async () => {
  const answer = await post('training/qualifier');
  if (!answer.success) throw new Error(answer.error);
  return answer;
};

/** Without an id it is the qualifier. */
export const getTraining = (id: Id) => (id ? get(`training/${id}`) : getQualifier());

export const collectCourtReward = (id: Id) => post(`training/${id}/court-reward`);
export const collectRoundReward = (id: Id) => post(`training/${id}/round-reward`);

export const getTrainingReward = (id: Id) => get(`training/${id}/training-reward`);
export const collectTrainingReward = (id: Id) => post(`training/${id}/training-reward`);
