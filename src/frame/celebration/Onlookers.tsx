import { StyleSheet, View } from 'react-native';
import { useScale } from '../../core';
import { TeamEmblem } from '../../emblems';
import type { TeamBadge } from '../../protocol';
import { type Colour, LinearGradient, Picture } from '../../ui';
import { Rays } from './Rays';

interface OnlookersProps {
  colour: Colour;
  /** Whose emblem they hold up. */
  team?: TeamBadge;
}

/** How much of the colour is in the night. */
const HINT = 0.16;

/** As shares of the screen's width: how tall the fans are, where the cloth between their hands begins, and the emblem on it. */
const TALL = 0.472;
const CLOTH = 0.026;
const EMBLEM = 0.115;

/** The night around the dialog of a great moment: rays, and fans at the foot of the screen, who hide what the game shows there. */
export function Onlookers({ colour, team }: OnlookersProps) {
  const { viewportWidth, viewportHeight, aspectRatioScale } = useScale();
  // Roughly what a dialog leaves below itself; where it is less, the fans stand lower and their cloth is still seen.
  const room = viewportHeight * 0.356 - viewportWidth * 0.203;
  const night = colour.map((part) => Math.round(part * HINT)).join();
  return (
    <View style={fixed.night}>
      <LinearGradient
        colors={[`rgba(${night}, 0)`, `rgba(${night}, 0.97)`, `rgb(${night})`]}
        locations={[0.3, 0.6, 1]}
        style={StyleSheet.absoluteFill}
      />
      <Rays colour={colour} />
      <View style={[fixed.fans, { bottom: Math.min(0, room - viewportWidth * TALL) }]}>
        <Picture name="onlookers" style={{ width: viewportWidth }} />
        {team && (
          <View style={[fixed.emblem, { top: viewportWidth * CLOTH }]}>
            <TeamEmblem team={team} height={(viewportWidth * EMBLEM) / aspectRatioScale} />
          </View>
        )}
        <LinearGradient
          colors={[`rgba(${colour.join()}, 0)`, `rgba(${colour.join()}, 0.1)`, `rgba(${night}, 0.94)`]}
          locations={[0, 0.4, 1]}
          style={StyleSheet.absoluteFill}
        />
      </View>
    </View>
  );
}

const fixed = StyleSheet.create({
  night: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  fans: { position: 'absolute', left: 0, right: 0 },
  emblem: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
});
