import { Text } from 'react-native';
import { CUPS_ROUND_TITLES, MAX_MATCHDAYS } from '../../../core';
import {
  CUP_TYPE,
  LEAGUE_TYPE,
  type Match,
  PLAYOFFS_TYPE,
  SUPERCUP_TYPE,
  WORLD_NATIONS_CUP_TYPE,
} from '../../../protocol';
import { TrophyImage, Translation } from '../../../ui';
import { CardHeaderContainer } from '../cardParts';
import { useCardStyles } from '../useCardStyles';

type MatchStage = Pick<Match, 'competition' | 'matchday' | 'round' | 'thirdPlaceMatch'>;

interface Stage {
  text: string;
  values?: Record<string, number>;
}

const KNOCKOUT_CUPS: readonly number[] = [CUP_TYPE, PLAYOFFS_TYPE, WORLD_NATIONS_CUP_TYPE];
const LAST_ROUND = 4;

const stageOf = ({ competition: { type, stage }, matchday, round, thirdPlaceMatch }: MatchStage): Stage | undefined => {
  if (type === LEAGUE_TYPE)
    return { text: 'Day #matchday#/#matchdays#', values: { matchday, matchdays: MAX_MATCHDAYS } };
  if (type === SUPERCUP_TYPE) return { text: 'Final' };
  if (!KNOCKOUT_CUPS.includes(type)) return undefined;
  if (round === LAST_ROUND) return { text: thirdPlaceMatch ? 'Third Place' : 'Final' };
  if (stage === 'groups') return { text: 'Round #number#', values: { number: round } };
  const title = CUPS_ROUND_TITLES[round];
  return title ? { text: title } : undefined;
};

function CompetitionStage(match: MatchStage) {
  const styles = useCardStyles();
  const stage = stageOf(match);
  if (!stage) return null;
  return (
    <Translation textStyles={styles.headerText} values={stage.values} numberOfLines={1}>
      {stage.text}
    </Translation>
  );
}

/** Competition and stage of a match; also heads its plays on the match screen. */
export function CardHeader(match: MatchStage) {
  const styles = useCardStyles();
  const { type, name } = match.competition;
  return (
    <CardHeaderContainer>
      <TrophyImage competitionType={type} propStyles={styles.trophy} />
      <Translation textStyles={styles.headerText} numberOfLines={1}>
        {name}
      </Translation>
      <Text style={styles.headerText}>•</Text>
      <CompetitionStage {...match} />
    </CardHeaderContainer>
  );
}
