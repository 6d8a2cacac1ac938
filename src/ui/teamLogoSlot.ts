import { type ComponentType, createElement } from 'react';
import type { Logo } from '../protocol';

let view: ComponentType<{ logo: Logo }> | undefined;

/** Texts can show team logos, but the emblems import this folder: they provide the component here. */
export const provideTeamLogo = (teamLogo: ComponentType<{ logo: Logo }>) => {
  view = teamLogo;
};

export const drawTeamLogo = (logo: Logo) => view && createElement(view, { logo });
