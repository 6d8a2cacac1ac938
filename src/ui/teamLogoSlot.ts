import type { ComponentType } from 'react';
import type { Logo } from '../protocol';

export type TeamLogoView = ComponentType<{ logo: Logo }>;

let view: TeamLogoView | undefined;

/** The emblems are built on this kit, so they hand in the logo that texts show among their words. */
export const provideTeamLogo = (teamLogo: TeamLogoView) => {
  view = teamLogo;
};

export const teamLogoView = () => view;
