import { buildForWeb } from '../scripts/webBuild.mjs';

/** The journeys go through the game as it is now. */
export default async () => void (await buildForWeb());
