import type { GetRoutes, Id, PostRoutes, Refusal, SpecialRefusals } from '../src/protocol';
import type { Human } from './people';
import type { World } from './world';

/** Routes that carry the application API key: nobody is signed in yet. */
export type OpenRoute = 'translations' | 'app-first-launch' | 'login';

export interface OpenRequest {
  world: World;
  query: URLSearchParams;
  id: Id; // first and second number of the path, 0 without one
  secondId: Id;
}
export interface PlayerRequest extends OpenRequest {
  player: Human;
  token: string;
}
type RequestOf<Route> = Route extends OpenRoute ? OpenRequest : PlayerRequest;
type RefusalOf<Route> = Route extends keyof SpecialRefusals ? SpecialRefusals[Route] : Refusal;

/** A handler answers, returns a refusal, or throws `Refused` or `Failed`. */
export type Gets<Route extends keyof GetRoutes> = {
  [Each in Route]: (request: RequestOf<Each>) => GetRoutes[Each];
};
export type Posts<Route extends keyof PostRoutes> = {
  [Each in Route]: (request: RequestOf<Each>, body: PostRoutes[Each][0]) => PostRoutes[Each][1] | RefusalOf<Each>;
};
