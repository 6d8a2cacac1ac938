import { buildForWeb } from '../scripts/webBuild.mjs';

/** Before the journeys start, builds the game if something has changed. */
export default async () => void (await buildForWeb());
