import { Text, View } from 'react-native';
import {
  createStyles,
  gstyles,
  MATCH_REQUIRED_ACADEMY_LEVEL,
  ModalTypes,
  openModal,
  useAppSelector,
} from '../../../core';
import { useGameNavigation } from '../../../frame';
import { Touchable } from '../../../ui';
import type { ShownMatch } from '../../homeScreen.slice';
import { CardButton, CardMark } from '../cardParts';
import { StartStatus } from '../StartStatus';

/** Opens the match, or explains why it is still locked. */
export const useOpenMatch = (matchId: number) => {
  const navigation = useGameNavigation();
  const isLocked = useAppSelector(({ userAccount }) => userAccount.academyLevel < MATCH_REQUIRED_ACADEMY_LEVEL);
  const open = () => {
    if (isLocked) openModal({ type: ModalTypes.LockedMatchInfo });
    else navigation.navigate('Match', { matchId });
  };
  return { isLocked, open };
};

function Score({ homePoints, awayPoints }: Pick<ShownMatch, 'homePoints' | 'awayPoints'>) {
  const styles = useStyles();
  return (
    <View style={[gstyles.row, styles.score]}>
      <Text style={homePoints > awayPoints ? styles.winner : styles.points}>{homePoints}</Text>
      <Text style={styles.points}>-</Text>
      <Text style={awayPoints > homePoints ? styles.winner : styles.points}>{awayPoints}</Text>
    </View>
  );
}

export function MatchCardButton({ match }: { match: ShownMatch }) {
  const { isLocked, open } = useOpenMatch(match.id);
  if (isLocked) {
    return (
      <Touchable label="Locked" onPress={open}>
        <CardMark name="btn_locked" />
      </Touchable>
    );
  }
  if (match.hasReward) {
    return (
      <CardButton animated color="green" onPress={() => openModal({ type: ModalTypes.MatchRewards, data: { match } })}>
        COLLECT
      </CardButton>
    );
  }
  return (
    <CardButton color={match.finished ? 'grey' : 'orange'} onPress={open}>
      {match.finished ? <Score {...match} /> : <StartStatus datetime={match.startAt.datetime} />}
    </CardButton>
  );
}

const useStyles = createStyles(({ hspt, text }) => ({
  score: { alignItems: 'center', columnGap: hspt(4) },
  points: text.p5small,
  winner: text.h5small,
}));
