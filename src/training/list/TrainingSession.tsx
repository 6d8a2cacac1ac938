import { ScrollView, Text, View } from 'react-native';
import { createStyles, usePlayerUsername, useAppSelector, useScale } from '../../core';
import { UserAvatar } from '../../emblems';
import { CompetitionNotQualified, MatchRowContainer, StartDate, useGameNavigation } from '../../frame';
import { TrainingButtonStatus } from '../../home';
import { type CompetitionTraining, TRAINING_TYPES } from '../../protocol';
import { Button, hairline, ImageIcon, Translation } from '../../ui';

function TrainingPlayerAvatar() {
  const styles = useStyles();
  const { vspt } = useScale();
  const avatar = useAppSelector(({ userProfile }) => userProfile.userAvatar);
  return (
    <View style={[styles.side, styles.player]}>
      <Text numberOfLines={1} style={styles.name}>
        {usePlayerUsername()}
      </Text>
      <UserAvatar avatar={avatar} height={vspt(21)} />
    </View>
  );
}

function TrainingButton({ training }: { training: CompetitionTraining }) {
  const styles = useStyles();
  const navigation = useGameNavigation();
  const { id, type, finished, startAt, position } = training;
  const isQualifier = type === TRAINING_TYPES.QUALIFIER && !finished;
  return (
    <Button
      color={finished ? 'grey' : 'orange'}
      onPress={() => navigation.navigate('Training', { trainingId: id })}
      propStyles={styles.button}
    >
      {isQualifier ? (
        'TRAIN'
      ) : (
        <TrainingButtonStatus startAt={startAt.datetime} finished={finished} position={position} />
      )}
    </Button>
  );
}

function TrainingSessionIcon() {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={styles.side}>
      <ImageIcon type="TRAINING_2X" height={vspt(14)} />
      <View style={styles.caption}>
        <Translation textStyles={styles.name} numberOfLines={1} adjustsFontSizeToFit>
          Training
        </Translation>
      </View>
    </View>
  );
}

function Row({ training }: { training: CompetitionTraining }) {
  const styles = useStyles();
  const isOwn = !training.finished || training.type === TRAINING_TYPES.REGULAR;
  return (
    <MatchRowContainer isUserTeamMatch={isOwn} propStyles={styles.row}>
      <TrainingPlayerAvatar />
      <TrainingButton training={training} />
      <TrainingSessionIcon />
    </MatchRowContainer>
  );
}

const isPrize = ({ type, finished, hasReward }: CompetitionTraining) =>
  type === TRAINING_TYPES.EVENT && finished && hasReward;

interface TrainingSessionProps {
  trainings: readonly CompetitionTraining[];
  sessionNumber: number;
}

/** The trainings of one session, or why there are none. */
export function TrainingSession({ trainings, sessionNumber }: TrainingSessionProps) {
  const session = trainings.filter(({ number }) => number === sessionNumber);
  const [first] = session;
  if (first && session.length === 1) {
    if (first.status === 'not-qualified') return <CompetitionNotQualified />;
    if (first.status === 'eligible') return <StartDate startAt={first.date} />;
  }
  // An event's prize is shown in place of the next qualifier.
  const shown = session.some(isPrize) ? session.filter(({ type }) => type !== TRAINING_TYPES.QUALIFIER) : session;
  return (
    <ScrollView>
      {shown.map((training) => (
        <Row key={training.id} training={training} />
      ))}
    </ScrollView>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  row: { height: vspt(26.5), borderBottomWidth: hairline, backgroundColor: 'rgba(21, 22, 28, 0.9)' },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: hspt(6) },
  player: { justifyContent: 'flex-end' },
  name: { ...text.p8, flexShrink: 1, marginRight: hspt(5) },
  caption: { flex: 1, alignItems: 'flex-start', marginLeft: hspt(5) },
  button: { width: hspt(115), height: vspt(21) },
}));
