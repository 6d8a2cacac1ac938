import { ScrollView } from 'react-native';
import { ACTIVE_COMPETITION_TYPES, createStyles, useLoad } from '../../core';
import { LoadedView, NothingFound } from '../../frame';
import type { CompetitionEntry, CompetitionTraining } from '../../protocol';
import { getCompetitions } from '../api';
import { CompetitionCard } from './CompetitionCard';
import { TrainingCard } from './TrainingCard';

/** A competition, or the season's trainings. */
export type Selection = CompetitionEntry | CompetitionTraining[];

/** The competitions of the player's team, loaded on each visit. */
export function CompetitionsList({ onSelect }: { onSelect: (selection: Selection) => void }) {
  const styles = useStyles();
  const load = useLoad('competitions', { request: getCompetitions });
  return (
    <LoadedView load={load}>
      {({ competitions, trainings }) => (
        <ScrollView showsVerticalScrollIndicator={false} style={styles.list} contentContainerStyle={styles.cards}>
          {competitions
            .filter(({ type }) => ACTIVE_COMPETITION_TYPES.includes(type))
            .map((competition) => (
              <CompetitionCard key={competition.name} competition={competition} onPress={() => onSelect(competition)} />
            ))}
          {competitions.length + trainings.length === 0 && <NothingFound />}
          {trainings.length > 0 && <TrainingCard trainings={trainings} onPress={() => onSelect(trainings)} />}
        </ScrollView>
      )}
    </LoadedView>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  list: { flex: 1, width: '100%' },
  cards: { paddingTop: hspt(10), paddingHorizontal: hspt(10), paddingBottom: vspt(8) },
}));
