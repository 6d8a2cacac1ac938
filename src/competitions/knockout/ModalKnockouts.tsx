import { View } from 'react-native';
import {
  createStyles,
  PLAYOFFS_TYPE,
  SUPERCUP_TYPE,
  useAppSelector,
  useLoad,
  WORLD_NATIONS_CUP_TYPE,
} from '../../core';
import { CompetitionNotQualified, LoadedView, StartDate } from '../../frame';
import type { CompetitionEntry } from '../../protocol';
import { Translation } from '../../ui';
import { getMatches } from '../api';
import { CompetitionPanel, type PanelProps } from '../panel/CompetitionPanel';
import { wayIn } from '../panel/rules';
import { Groups } from '../playoffs/Groups';
import { Knockouts } from './Knockouts';
import { CompetitionTrophy, Trophies } from './trophies';

const WITH_ONE_TROPHY: readonly number[] = [SUPERCUP_TYPE, PLAYOFFS_TYPE];
const WITHOUT_WAY_IN: readonly number[] = [PLAYOFFS_TYPE, WORLD_NATIONS_CUP_TYPE];

function CompetitionStartDate({ type, startAt }: { type: number; startAt: string }) {
  const styles = useStyles();
  const server = useAppSelector(({ userProfile }) => userProfile.server);
  const info = WITHOUT_WAY_IN.includes(type) ? undefined : wayIn(type, server);
  return (
    <View style={styles.start}>
      <StartDate startAt={startAt} />
      {info && <Translation textStyles={styles.info}>{info}</Translation>}
      {WITH_ONE_TROPHY.includes(type) ? (
        <CompetitionTrophy competitionType={type} />
      ) : (
        <Trophies competitionType={type} />
      )}
    </View>
  );
}

/** A competition that exists is loaded; before that there is only the day of its start. */
function Rounds({ competition }: { competition: CompetitionEntry }) {
  const { id = 0, type, details } = competition;
  const load = useLoad(id, { request: () => getMatches(id) });
  if (!id) return <Knockouts competitionType={type} rounds={[]} teams={{}} />;
  return (
    <LoadedView load={load}>
      {({ rounds = [], teams, groups }) =>
        groups ? (
          <Groups groups={groups} rounds={rounds} teams={teams} isOut={details.status === 'not-qualified'} />
        ) : (
          <Knockouts competitionType={type} rounds={rounds} teams={teams} />
        )
      }
    </LoadedView>
  );
}

function Body({ competition }: { competition: CompetitionEntry }) {
  const server = useAppSelector(({ userProfile }) => userProfile.server);
  const { id, type, details } = competition;
  const { status, stage, date } = details;
  // Whoever has gone out in the groups may go on watching.
  if (status === 'not-qualified' && stage !== 'groups') return <CompetitionNotQualified info={wayIn(type, server)} />;
  if (status === 'eligible' && !id && date) return <CompetitionStartDate type={type} startAt={date} />;
  return <Rounds competition={competition} />;
}

/** Cup, playoffs, supercup and the cup of the nations. */
export function ModalKnockouts(panel: PanelProps) {
  return (
    <CompetitionPanel {...panel}>
      <Body competition={panel.competition} />
    </CompetitionPanel>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  start: { flex: 1, alignItems: 'center', paddingHorizontal: '6%' },
  info: { ...text.p7small, marginTop: vspt(5), paddingHorizontal: '10%', letterSpacing: -0.7 },
}));
