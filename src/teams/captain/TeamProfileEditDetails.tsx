import { useState } from 'react';
import { View } from 'react-native';
import { createStyles, useAppSelector, useLoad } from '../../core';
import { LoadFailure } from '../../frame';
import type { GetRoutes, Team } from '../../protocol';
import { Button, GlowAlert, SlidingPage, Translation } from '../../ui';
import { getTeamDetails, type TeamDetails } from '../api';
import { EditMinimumPlayerLevel, EditTeamStatus } from '../founding/entranceRules';
import { checkTeamName } from '../founding/teamName';
import { TeamNameField } from '../founding/TeamNameField';
import { useSaveTeam } from './useSaveTeam';

type NameChanges = GetRoutes['teams/:id/details']['teamNameChanges'];

/** Until the limits are loaded the name cannot be changed, but everything else can. */
const UNKNOWN: NameChanges = { current: 0, max: 0 };

interface InputAlertsProps {
  error: string;
  nameChanges: NameChanges;
}

function InputAlerts({ error, nameChanges }: InputAlertsProps) {
  const styles = useStyles();
  const isUsedUp = nameChanges.current === nameChanges.max;
  return (
    <GlowAlert
      type={error || isUsedUp ? 'red' : 'orange'}
      propStyles={[styles.alertPlace, nameChanges === UNKNOWN && styles.unknown]}
    >
      {nameChanges !== UNKNOWN && (
        <Translation textStyles={styles.alert} values={nameChanges} numberOfLines={1} adjustsFontSizeToFit>
          {error || 'You can change the team`s name only twice per season #current#/#max#.'}
        </Translation>
      )}
    </GlowAlert>
  );
}

function DetailsForm({ team }: { team: Team }) {
  const styles = useStyles();
  const { answer, failure, loadAgain } = useLoad(team.id, { request: () => getTeamDetails(team.id) });
  const nameChanges = answer?.teamNameChanges ?? UNKNOWN;
  // Only what he has changed: the rest follows the team, which may be loaded anew.
  const [edited, setEdited] = useState<TeamDetails>({});
  const edit = (items: TeamDetails) => setEdited((others) => ({ ...others, ...items }));
  const { name, status, minRequiredLevel } = { ...team, ...edited };
  const draft = { name, status, minRequiredLevel };
  const [refused, setRefused] = useState({ name: '', error: '' });

  const changes: TeamDetails = {
    ...(name !== team.name && { name }),
    ...(status !== team.status && { status }),
    ...(minRequiredLevel !== team.minRequiredLevel && { minRequiredLevel }),
  };
  const error = (refused.name === name && refused.error) || (changes.name === undefined ? '' : checkTeamName(name));
  const isDisabled = error !== '' || Object.keys(changes).length === 0;
  const { isBusy, run: save } = useSaveTeam(draft, (wrongName) => setRefused({ name, error: wrongName }));

  return (
    <View style={styles.page}>
      <TeamNameField
        name={name}
        onChange={(next) => edit({ name: next })}
        isEditingDisabled={nameChanges.current === nameChanges.max}
      />
      {answer || !failure ? (
        <InputAlerts error={error} nameChanges={nameChanges} />
      ) : (
        <LoadFailure {...failure} onRetry={loadAgain} />
      )}
      <EditTeamStatus status={status} setStatus={(next) => edit({ status: next })} />
      <EditMinimumPlayerLevel
        minRequiredLevel={minRequiredLevel}
        setMinRequiredLevel={(next) => edit({ minRequiredLevel: next })}
      />
      <Button
        onPress={() => save(changes)}
        isLoading={isBusy}
        isDisabled={isDisabled}
        color={isDisabled ? 'disabled' : 'orange'}
        propStyles={styles.button}
      >
        SAVE
      </Button>
    </View>
  );
}

/** The captain's page for the team's name and the rules for joining. */
export function TeamProfileEditDetails() {
  const isOpen = useAppSelector(({ teamProfile }) => teamProfile.editDetails);
  const team = useAppSelector(({ teamProfile }) => teamProfile.team);
  return (
    <SlidingPage subject={isOpen && team.id !== undefined && team}>
      {(shown) => <DetailsForm team={shown} />}
    </SlidingPage>
  );
}

const useStyles = createStyles(({ vspt, hspt, text, MODAL_HEADER_BAR_HEIGHT }) => ({
  page: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    gap: vspt(6),
    paddingTop: MODAL_HEADER_BAR_HEIGHT + vspt(10),
    paddingHorizontal: hspt(12),
  },
  alertPlace: { width: '100%' },
  unknown: { opacity: 0 },
  alert: { ...text.p8, textAlign: 'left' },
  button: { width: hspt(146), height: vspt(22), marginTop: vspt(12) },
}));
