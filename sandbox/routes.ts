import type { GetRoutes, PostRoutes } from '../src/protocol';
import { academyGets, academyPosts } from './flip/academy';
import { adventGets, adventPosts } from './events/advent';
import { competitionGets } from './competitions/competitions';
import { matchGets, matchPosts } from './match/matchRoutes';
import { mvpGets, mvpPosts } from './mvp/mvp';
import { profileGets, profilePosts } from './profile/profile';
import { shopGets, shopPosts } from './shop/shop';
import { teamSettingsGets, teamSettingsPosts } from './teams/teamSettings';
import { accountGets } from './shell/account';
import { chatGets, chatPosts } from './chat/chat';
import { OPEN_ROUTES, type Gets, type OpenRequest, type PlayerRequest, type Posts } from './server/handlers';
import { homeGets } from './home/home';
import { inboxGets, inboxPosts } from './home/inboxRoutes';
import { luckyGets, luckyPosts } from './events/luckySeason';
import { missionGets, missionPosts } from './events/missions';
import { pathPattern } from './server/paths';
import { detailsGets, detailsPosts } from './profile/profileDetails';
import { sessionGets, sessionPosts } from './shell/session';
import { teamListGets } from './teams/teamList';
import { teamGets, teamPosts } from './teams/teamRoutes';
import { trainingGets, trainingPosts } from './training/trainingRoutes';

const gets: Gets<keyof GetRoutes> = {
  ...academyGets,
  ...adventGets,
  ...competitionGets,
  ...matchGets,
  ...mvpGets,
  ...profileGets,
  ...shopGets,
  ...teamSettingsGets,
  ...accountGets,
  ...chatGets,
  ...detailsGets,
  ...homeGets,
  ...inboxGets,
  ...luckyGets,
  ...missionGets,
  ...sessionGets,
  ...teamGets,
  ...teamListGets,
  ...trainingGets,
};

const posts: Posts<keyof PostRoutes> = {
  ...academyPosts,
  ...adventPosts,
  ...matchPosts,
  ...mvpPosts,
  ...profilePosts,
  ...shopPosts,
  ...teamSettingsPosts,
  ...chatPosts,
  ...detailsPosts,
  ...inboxPosts,
  ...luckyPosts,
  ...missionPosts,
  ...sessionPosts,
  ...teamPosts,
  ...trainingPosts,
};

export interface Route {
  method: string;
  name: string;
  open: boolean;
  pattern: RegExp;
  handle: (request: OpenRequest | PlayerRequest, body: unknown) => object;
}

/** The tables above check the type of each handler. To call it, only its common form is needed. */
const routes: Route[] = [
  ...Object.entries(gets).map(([name, handle]) => ({ method: 'GET', name, handle })),
  ...Object.entries(posts).map(([name, handle]) => ({ method: 'POST', name, handle })),
].map(({ method, name, handle }) => ({
  method,
  name,
  open: OPEN_ROUTES.some((open) => open === name),
  pattern: pathPattern(name),
  handle: handle as Route['handle'],
}));

export function findRoute(method: string, path: string): { route: Route; ids: number[] } | undefined {
  for (const route of routes) {
    const match = route.method === method ? route.pattern.exec(path) : null;
    if (match) return { route, ids: match.slice(1).map(Number) };
  }
  return undefined;
}
