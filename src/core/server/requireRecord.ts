import { AxiosError, type AxiosResponse } from 'axios';
import type { GetRoutes } from '../../protocol';

/** Without these nobody can tell how things stand. */
const VITAL = {
  'user/account': ['userData', 'levelData'],
  home: ['matches', 'trainings', 'displayOrder'],
} as const satisfies { [Route in keyof GetRoutes]?: readonly (keyof GetRoutes[Route])[] };
const vitalOf = new Map<string | undefined, readonly string[]>(Object.entries(VITAL));

const isRecord = (data: unknown): data is Partial<Record<string, unknown>> => typeof data === 'object' && data !== null;

const isAnswer = ({ config, data }: AxiosResponse<unknown>) => {
  if (!isRecord(data)) return false;
  if (config.method === 'post') return typeof data.success === 'boolean';
  return data.success === false || (vitalOf.get(config.url) ?? []).every((key) => data[key] != null);
};

const BAD_GATEWAY = 502;

/**
 * A hotel's sign-in page or an overloaded proxy answers in the server's place, with status 200 and a body of its own or none.
 * Such a request has failed, and nobody knows whether the server has heard of it. Who asks for a text takes any.
 */
export const requireRecord = (response: AxiosResponse<unknown>) => {
  const { config, request } = response;
  if (config.responseType === 'text' || isAnswer(response)) return response;
  const failed = { ...response, status: BAD_GATEWAY, data: undefined };
  throw new AxiosError('No answer of the server', AxiosError.ERR_BAD_RESPONSE, config, request, failed);
};
