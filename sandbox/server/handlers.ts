import type { GetRoutes, Id, PostRoutes, RefusalOf } from '../../src/protocol';
import type { Human } from '../core/people';
import type { World } from '../world';

/** Routes for clients that are not signed in yet: they send the API key instead of a token. */
export const OPEN_ROUTES = ['translations', 'app-first-launch', 'login'] as const;

export interface OpenRequest {
  world: World;
  query: URLSearchParams;
  id: Id; // first and second number in the path, or 0
  secondId: Id;
}
export interface PlayerRequest extends OpenRequest {
  player: Human;
  token: string;
}
type RequestOf<Route> = Route extends (typeof OPEN_ROUTES)[number] ? OpenRequest : PlayerRequest;

/** A handler returns an answer or a refusal, or throws `Refused` or `Failed`. */
export type Gets<Route extends keyof GetRoutes> = {
  [Each in Route]: (request: RequestOf<Each>) => GetRoutes[Each];
};
export type Posts<Route extends keyof PostRoutes> = {
  [Each in Route]: (request: RequestOf<Each>, body: PostRoutes[Each][0]) => PostRoutes[Each][1] | RefusalOf<Each>;
};
