/** The last light of a long season over the woods. */
import { evening } from '../courts/evening';
import type { Place } from '.';

export const sunset: Place = evening;
