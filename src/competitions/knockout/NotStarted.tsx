import { View } from 'react-native';
import { createStyles, useAppSelector } from '../../core';
import { StartDate } from '../../frame';
import {
  type CompetitionEntry,
  LEAGUE_TYPE,
  PLAYOFFS_TYPE,
  SUPERCUP_TYPE,
  WORLD_NATIONS_CUP_TYPE,
} from '../../protocol';
import { Translation } from '../../ui';
import { wayIn } from '../panel/rules';
import { CompetitionTrophy, Trophies } from './trophies';

const WITH_ONE_TROPHY: readonly number[] = [SUPERCUP_TYPE, PLAYOFFS_TYPE];
const WITHOUT_WAY_IN: readonly number[] = [LEAGUE_TYPE, PLAYOFFS_TYPE, WORLD_NATIONS_CUP_TYPE];

/** A competition without matches: its start and its trophy. */
export function NotStarted({ competition: { type, details } }: { competition: CompetitionEntry }) {
  const styles = useStyles();
  const server = useAppSelector(({ userProfile }) => userProfile.server);
  const info = WITHOUT_WAY_IN.includes(type) ? undefined : wayIn(type, server);
  return (
    <View style={styles.pane}>
      <StartDate startAt={details.date} />
      {info && <Translation textStyles={styles.info}>{info}</Translation>}
      {WITH_ONE_TROPHY.includes(type) ? (
        <CompetitionTrophy competitionType={type} />
      ) : (
        <Trophies competitionType={type} />
      )}
    </View>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  pane: { flex: 1, alignItems: 'center', paddingHorizontal: '6%' },
  info: { ...text.p7small, marginTop: vspt(5), paddingHorizontal: '10%', letterSpacing: -0.7 },
}));
