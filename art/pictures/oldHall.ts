import type { Drawings } from '../drawing';
import { polished, vaulted } from '../hall';
export const pictures: Drawings = {
  bg_shooting_screen: (w, h) => vaulted(w, h, h * 0.58) + polished(w, h, 0.56),
};
