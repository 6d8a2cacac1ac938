import type { Ok, Refusal } from './envelope';
import type { GetRoutes, PostRoutes, SpecialRefusals } from './routes';

/** "teams/:id/squad" as the path that is sent: `teams/${number}/squad`. */
type Filled<Route extends string> = Route extends `${infer Start}/:${string}/${infer Rest}`
  ? `${Start}/${number}/${Filled<Rest>}`
  : Route extends `${infer Start}/:${string}`
    ? `${Start}/${number}`
    : Route;

/** The route that a sent path belongs to. */
type RouteOf<Path extends string, Route extends string> = Route extends unknown
  ? Path extends Filled<Route>
    ? Route
    : never
  : never;

export type GetPath = Filled<keyof GetRoutes>;
export type PostPath = Filled<keyof PostRoutes>;

export type GetAnswer<Path extends string> = GetRoutes[RouteOf<Path, keyof GetRoutes>];
export type PostBody<Path extends string> = PostRoutes[RouteOf<Path, keyof PostRoutes>][0];

export type RefusalOf<Route extends keyof PostRoutes> = Route extends keyof SpecialRefusals
  ? SpecialRefusals[Route]
  : Refusal;
export type PostAnswer<Path extends string> =
  Ok<PostRoutes[RouteOf<Path, keyof PostRoutes>][1]> | RefusalOf<RouteOf<Path, keyof PostRoutes>>;
