import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { type PictureName, useScale } from '../../core';
import { TeamEmblem } from '../../emblems';
import type { TeamBadge } from '../../protocol';
import { type Colour, LinearGradient, Picture, Together } from '../../ui';
import { DialogFoot } from '../modal/ModalBackdrop';
import { Rays } from './Rays';

interface OnlookersProps {
  colour: Colour;
  /** Whose emblem they hold up. */
  team?: TeamBadge;
  /** Others stand at the left. */
  isMirrored?: boolean;
}

/** How much of the colour is in the night. */
const HINT = 0.16;

/** As shares of the screen's width: where the cloth between the fans' hands begins, and the emblem on it. */
const CLOTH = 0.026;
const EMBLEM = 0.115;

interface NightProps {
  colour: Colour;
  /** At the foot of the screen, where it hides what the game shows there. */
  foot: PictureName;
  isMirrored?: boolean;
  children?: ReactNode;
}

/** What is around the dialog of a great moment. */
function Night({ colour, foot, isMirrored, children }: NightProps) {
  const { vspt, viewportWidth } = useScale();
  const [dialogFoot] = use(DialogFoot);
  const night = colour.map((part) => Math.round(part * HINT)).join();
  return (
    <View style={fixed.night}>
      <LinearGradient
        colors={[`rgba(${night}, 0)`, `rgba(${night}, 0.97)`, `rgb(${night})`]}
        locations={[0.3, 0.6, 1]}
        style={StyleSheet.absoluteFill}
      />
      <Rays colour={colour} />
      {dialogFoot > 0 && (
        <View style={[fixed.belowDialog, { top: dialogFoot + vspt(4) }]}>
          <Together>
            <View style={fixed.foot}>
              <Picture name={foot} style={[{ width: viewportWidth }, isMirrored && fixed.mirrored]} />
              {children}
              <LinearGradient
                colors={[`rgba(${colour.join()}, 0)`, `rgba(${colour.join()}, 0.1)`, `rgba(${night}, 0.94)`]}
                locations={[0, 0.4, 1]}
                style={StyleSheet.absoluteFill}
              />
            </View>
          </Together>
        </View>
      )}
    </View>
  );
}

/** Rays, and fans who look up at the stage. */
export function Onlookers({ colour, team, isMirrored }: OnlookersProps) {
  const { viewportWidth, aspectRatioScale } = useScale();
  return (
    <Night colour={colour} foot="onlookers" isMirrored={isMirrored}>
      {team && (
        <View style={[fixed.emblem, { top: viewportWidth * CLOTH }]}>
          <TeamEmblem team={team} height={(viewportWidth * EMBLEM) / aspectRatioScale} />
        </View>
      )}
    </Night>
  );
}

/** After a lost final everybody has gone home. */
export const EmptyFloor = ({ colour }: { colour: Colour }) => <Night colour={colour} foot="wet_floor" />;

const fixed = StyleSheet.create({
  night: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  belowDialog: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  // Stands on the screen's edge, but never reaches up behind the dialog.
  foot: { marginTop: 'auto' },
  mirrored: { transform: [{ scaleX: -1 }] },
  emblem: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
});
