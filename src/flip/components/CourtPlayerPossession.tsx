import type { ComponentProps } from 'react';
import { Text, View } from 'react-native';
import { createStyles, shortNumber, translate } from '../../core';
import { rewardKind } from '../../frame';
import { PossessionIcon } from '../../ui';

export interface CourtPlayerPossessionProps extends Omit<ComponentProps<typeof PossessionIcon>, 'propStyles'> {
  points?: number;
}

/** For screen readers, which read it with the player's card. */
export const spokenPossession = (points: number) => `${points} ${translate(rewardKind('possession').name)}`;

/** Stands on a player's card on a court. */
export function CourtPlayerPossession({ points = 0, ...icon }: CourtPlayerPossessionProps) {
  const styles = useStyles();
  return (
    <View style={styles.badge} aria-hidden>
      <PossessionIcon {...icon} propStyles={styles.icon} />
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
