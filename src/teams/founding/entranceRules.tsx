import { Text } from 'react-native';
import { createStyles, useScale } from '../../core';
import type { Team } from '../../protocol';
import { ImageIcon, Translation } from '../../ui';
import { Dropdown } from './Dropdown';

const MIN_REQUIRED_LEVEL_OPTIONS = [0, 50, 100];
const TEAM_STATUS_OPTIONS: readonly Team['status'][] = ['open', 'request'];

interface EditTeamStatusProps {
  status: Team['status'];
  setStatus: (status: Team['status']) => void;
}

/** Whether players can join without the captain's approval. */
export function EditTeamStatus({ status, setStatus }: EditTeamStatusProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <Dropdown title="Status" options={TEAM_STATUS_OPTIONS} value={status} onChange={setStatus}>
      {(option) => (
        <>
          <ImageIcon type={option === 'open' ? 'LOCK_OPEN' : 'LOCK_CLOSED'} height={vspt(7)} />
          <Translation textStyles={styles.text}>
            {option === 'open' ? 'Open (anyone can join)' : 'Request (must apply first)'}
          </Translation>
        </>
      )}
    </Dropdown>
  );
}

interface EditMinimumPlayerLevelProps {
  minRequiredLevel: number;
  setMinRequiredLevel: (level: number) => void;
}

export function EditMinimumPlayerLevel({ minRequiredLevel, setMinRequiredLevel }: EditMinimumPlayerLevelProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <Dropdown
      title="MINIMUM PLAYER LEVEL TO JOIN"
      options={MIN_REQUIRED_LEVEL_OPTIONS}
      value={minRequiredLevel}
      onChange={setMinRequiredLevel}
    >
      {(level) => (
        <>
          <ImageIcon type="LEVEL_LIMIT" height={vspt(7)} />
          {level === 0 ? (
            <Translation textStyles={styles.text}>NO LIMIT (anyone can join)</Translation>
          ) : (
            <Text style={styles.text}>{`${level}+`}</Text>
          )}
        </>
      )}
    </Dropdown>
  );
}

const useStyles = createStyles(({ text }) => ({ text: text.p7small }));
