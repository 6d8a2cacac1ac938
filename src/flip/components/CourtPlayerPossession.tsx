import type { Ref } from 'react';
import { type Image, type LayoutChangeEvent, Text, View } from 'react-native';
import { createStyles, shortNumber, translate } from '../../core';
import { rewardKind } from '../../frame';
import { PossessionIcon } from '../../ui';

interface CourtPlayerPossessionProps {
  points?: number;
  isAwayTeam?: boolean;
  isUserTeamAway?: boolean;
  iconRef?: Ref<Image>;
  onSetLayout?: (event: LayoutChangeEvent) => void;
}

/** For screen readers, which read it with the player's card. */
export const spokenPossession = (points: number) => `${points} ${translate(rewardKind('possession').name)}`;

/** Stands on a player's card on a court. */
export function CourtPlayerPossession({ points = 0, iconRef, onSetLayout, ...side }: CourtPlayerPossessionProps) {
  const styles = useStyles();
  return (
    <View style={styles.badge} aria-hidden>
      <PossessionIcon {...side} iconRef={iconRef} onSetLayout={onSetLayout} propStyles={styles.icon} />
      <Text style={styles.points}>{shortNumber(points)}</Text>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, letters, text }) => ({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: vspt(5.5),
    marginHorizontal: hspt(3),
    alignSelf: 'stretch',
    borderTopLeftRadius: vspt(2),
    borderTopRightRadius: vspt(2),
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  icon: { height: vspt(4), marginRight: hspt(2) },
  points: { ...text.h8small, lineHeight: letters(5.5) },
}));
