import type { ComponentType } from 'react';
import type { GameScreen } from './core';

/** The game screens by name. One that is missing here is a plain place with a way back. */
export const screens: Partial<Record<GameScreen, ComponentType>> = {};
