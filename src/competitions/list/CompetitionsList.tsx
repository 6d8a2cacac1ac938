import { ScrollView } from 'react-native';
import { ACTIVE_COMPETITION_TYPES, createStyles } from '../../core';
import { NothingFound } from '../../frame';
import type { GetRoutes } from '../../protocol';
import { CompetitionCard } from './CompetitionCard';
import { TrainingCard } from './TrainingCard';

export type Competitions = GetRoutes['competitions'];

/** The name under which the season's trainings stand in the list. */
export const TRAININGS = 'Training';

interface CompetitionsListProps extends Competitions {
  onSelect: (name: string) => void;
}

/** The competitions of the player's team. */
export function CompetitionsList({ competitions, trainings, onSelect }: CompetitionsListProps) {
  const styles = useStyles();
  return (
    <ScrollView showsVerticalScrollIndicator={false} style={styles.list} contentContainerStyle={styles.cards}>
      {competitions
        .filter(({ type }) => ACTIVE_COMPETITION_TYPES.includes(type))
        .map((competition) => (
          <CompetitionCard
            key={competition.name}
            competition={competition}
            onPress={() => onSelect(competition.name)}
          />
        ))}
      {competitions.length + trainings.length === 0 && <NothingFound />}
      {trainings.length > 0 && <TrainingCard trainings={trainings} onPress={() => onSelect(TRAININGS)} />}
    </ScrollView>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  list: { flex: 1, width: '100%' },
  cards: { paddingTop: hspt(10), paddingHorizontal: hspt(10), paddingBottom: vspt(8) },
}));
