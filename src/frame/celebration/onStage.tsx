import type { PictureName } from '../../core';
import { Heroes } from './Heroes';

interface Scene {
  stage: PictureName;
  banner: PictureName;
  /** Those who celebrate; otherwise a team applauds. */
  team?: PictureName;
  /** In their hands. */
  trophy?: PictureName;
}

/** Puts a team on a stage above a `Dialog`, and a banner under its title. */
export const onStage = ({ banner, team = 'applause', ...scene }: Scene) => ({
  banner,
  crowning: (room: number) => <Heroes picture={team} {...scene} room={room} />,
});
