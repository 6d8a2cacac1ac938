import { useEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { addModal, createStyles, get, ModalTypes, TransferWindowStatuses, useAppDispatch } from '../../core';
import type { TeamRow as Team } from '../../protocol';
import { showFailure } from '../showFailure';
import { TeamRow } from './TeamRow';
import { Button, GlowAlert, LoadingContainer, Translation } from '../../ui';

interface Offer {
  canTakeOverTeam: boolean;
  canSearch: boolean;
}

function LoadFailure({ onRetry }: { onRetry: () => void }) {
  const styles = useStyles();
  return (
    <View style={styles.failure}>
      <GlowAlert>
        <Translation textStyles={styles.alert}>Network Error. Please try again</Translation>
      </GlowAlert>
      <Button onPress={onRetry} propStyles={styles.retry}>
        TRY AGAIN
      </Button>
    </View>
  );
}

/** The teams that a player without one can look at, search and join. */
export function TeamChoice() {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const [offer, setOffer] = useState<Offer | null>(null);
  const [teams, setTeams] = useState<Team[]>([]);
  const [isLoading, setIsLoading] = useState(true);
  const [searchAlert, setSearchAlert] = useState('');
  const initialTeams = useRef<Team[]>([]);

  const [attempt, setAttempt] = useState(1);

  useEffect(() => {
    get('teams')
      .then(({ teams: first, transferWindow, canTakeOverTeam }) => {
        initialTeams.current = first;
        setTeams(first);
        setOffer({ canTakeOverTeam, canSearch: transferWindow.status === TransferWindowStatuses.OPEN });
      }, showFailure)
      .finally(() => setIsLoading(false));
  }, [attempt]);

  const loadAgain = () => {
    setIsLoading(true);
    setAttempt(attempt + 1);
  };

  const hasFoundNothing = teams.length === 0 && searchAlert !== '';
  return (
    <View style={styles.area}>
      {isLoading ? (
        <LoadingContainer />
      ) : (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
          {teams.map((team) => (
            <TeamRow key={team.id} team={team} />
          ))}
          {hasFoundNothing && (
            <GlowAlert>
              <Translation textStyles={styles.alert}>{searchAlert}</Translation>
            </GlowAlert>
          )}
          {!offer && <LoadFailure onRetry={loadAgain} />}
        </ScrollView>
      )}
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  area: { flex: 1, width: '90%' },
  list: { paddingBottom: vspt(20) },
  alert: { ...text.p8, textAlign: 'left' },
  failure: { alignItems: 'center' },
  retry: { width: hspt(146), height: vspt(22), marginTop: vspt(10) },
}));
