import type { ReactNode } from 'react';
import { type Image, Text, View } from 'react-native';
import { createStyles, dispatch, setAnimatedItemLayout, shortNumber, useTranslation } from '../../core';
import { hardTextShadow, PossessionIcon, useMeasuredView } from '../../ui';
import { useIsUserTeamAway } from '../sides';

/** Numbers with more digits than this are drawn smaller beside a play's button. */
const SHORT = 3;

interface SidePossessionProps {
  possession: number;
  isAwayTeam: boolean;
  isMatchPlay: boolean;
}

function SidePossession({ possession, isAwayTeam, isMatchPlay }: SidePossessionProps) {
  const styles = useStyles();
  const label = useTranslation('Possession');
  const amount = shortNumber(possession);
  const { view, measureAtRest } = useMeasuredView<Image>((layout) =>
    dispatch(
      setAnimatedItemLayout({ key: isAwayTeam ? 'awayPossessionItemLayout' : 'homePossessionItemLayout', layout }),
    ),
  );
  return (
    <View
      accessible
      role="img"
      aria-label={`${label}: ${possession}`}
      style={[styles.half, isAwayTeam && styles.mirrored]}
    >
      <PossessionIcon
        isAwayTeam={isAwayTeam}
        isUserTeamAway={useIsUserTeamAway()}
        iconRef={view}
        onSetLayout={isMatchPlay ? () => measureAtRest() : undefined}
        propStyles={styles.icon}
      />
      <Text style={[styles.number, !isMatchPlay && amount.length > SHORT && styles.small]}>{amount}</Text>
    </View>
  );
}

interface MatchPlayScoreProps {
  homePossession: number;
  awayPossession: number;
  /** On the play's own screen: won possession flies to these icons. */
  isMatchPlay?: boolean;
  children?: ReactNode;
}

/** The possession of both sides, with room between them. */
export function MatchPlayScore({ homePossession, awayPossession, isMatchPlay = false, children }: MatchPlayScoreProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <SidePossession possession={homePossession} isAwayTeam={false} isMatchPlay={isMatchPlay} />
      {children}
      <SidePossession possession={awayPossession} isAwayTeam isMatchPlay={isMatchPlay} />
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  row: { width: '100%', flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  half: { width: '25%', flexDirection: 'row', alignItems: 'center', marginBottom: vspt(1) },
  mirrored: { flexDirection: 'row-reverse' },
  icon: { height: vspt(6) },
  number: { ...text.h8, ...hardTextShadow, marginHorizontal: hspt(2) },
  small: text.h8small,
}));
