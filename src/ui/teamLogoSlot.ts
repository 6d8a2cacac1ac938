import { type ComponentType, createElement } from 'react';
import type { Logo } from '../protocol';

let view: ComponentType<{ logo: Logo }> | undefined;

/** The emblems are built on this kit, so they hand in the logo that texts show among their words. */
export const provideTeamLogo = (teamLogo: ComponentType<{ logo: Logo }>) => {
  view = teamLogo;
};

export const drawTeamLogo = (logo: Logo) => view && createElement(view, { logo });
