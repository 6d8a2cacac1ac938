import type { PictureName, StageName } from '../../core';
import { Heroes } from './Heroes';

interface Scene {
  stage: StageName;
  /** Those who celebrate; otherwise a team applauds. */
  team?: PictureName;
  /** In their hands. */
  trophy?: PictureName;
}

/** Puts a team on a stage above a `Dialog`, a banner under its title, and the light of both on its floor. */
export const onStage = ({ team = 'applause', ...scene }: Scene) => ({
  banner: `banner_${scene.stage}` as const,
  floor: `lit_floor_${scene.stage}` as const,
  crowning: (room: number) => <Heroes picture={team} {...scene} room={room} />,
});
