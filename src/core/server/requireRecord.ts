import { AxiosError, type AxiosResponse } from 'axios';
import type { GetRoutes, Ok, Refusal } from '../../protocol';
import { holdsAll } from '../utilities/complete';

/** Without these nobody can tell how things stand. */
const VITAL = {
  'user/account': ['userData', 'levelData'],
  home: ['matches', 'trainings', 'displayOrder'],
} as const satisfies { [Route in keyof GetRoutes]?: readonly (keyof GetRoutes[Route])[] };
const vitalOf = new Map<string | undefined, readonly string[]>(Object.entries(VITAL));

const isAnswer = ({ config, data }: AxiosResponse<Partial<Ok | Refusal> | undefined>) =>
  config.method === 'post' || data?.success === false
    ? holdsAll(data, ['success'])
    : holdsAll(data, vitalOf.get(config.url));

const BAD_GATEWAY = 502;

/**
 * A hotel's sign-in page or an overloaded proxy answers in the server's place, with status 200 and a body of its own or none.
 * Such a request has failed, and nobody knows whether the server has heard of it. Who asks for a text takes any.
 */
export const requireRecord = (response: AxiosResponse<Partial<Ok | Refusal> | undefined>) => {
  const { config, request } = response;
  if (config.responseType === 'text' || isAnswer(response)) return response;
  const failed = { ...response, status: BAD_GATEWAY, data: undefined };
  throw new AxiosError('No answer of the server', AxiosError.ERR_BAD_RESPONSE, config, request, failed);
};
