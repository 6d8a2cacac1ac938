import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles, type PictureName, type StageName } from '../../core';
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

/** For the button of a dialog on stage: it stands between those who applaud, and longer texts above their heads. */
export function Dais({ children }: { children: ReactNode }) {
  return <View style={useStyles().dais}>{children}</View>;
}

const useStyles = createStyles(({ hspt }) => ({ dais: { height: hspt(165), justifyContent: 'center' } }));
