import { Text } from 'react-native';
import { createStyles, useScale } from '../../core';
import type { SearchFilters } from '../../protocol';
import { Flag, ImageIcon, PlayersIcon, Translation } from '../../ui';
import type { TeamFilterType } from '../teamTransfers.slice';
import {
  FILTER_TYPE_MINIMUM_PLAYER_LEVEL,
  FILTER_TYPE_NUMBER_OF_PLAYERS,
  FILTER_TYPE_TEAM_COUNTRY,
  FILTER_TYPE_TEAM_LEVEL,
  FILTER_TYPE_TEAM_STATUS,
  filterText,
} from './filters';

export interface FilterChoiceProps {
  options: SearchFilters;
  type: TeamFilterType;
  /** The index in the list of options; 0 stands for any value. */
  position: number;
}

export function FilterIcon({ options, type, position }: FilterChoiceProps) {
  const { vspt } = useScale();
  if (position === 0) return null;
  switch (type) {
    case FILTER_TYPE_TEAM_LEVEL:
      return <ImageIcon type="LEVEL" height={vspt(8)} />;
    case FILTER_TYPE_TEAM_COUNTRY:
      return <Flag type={options[type][position]?.flag ?? ''} propStyles={{ height: vspt(9) }} />;
    case FILTER_TYPE_NUMBER_OF_PLAYERS:
      return <PlayersIcon propStyles={{ height: vspt(7) }} />;
    case FILTER_TYPE_TEAM_STATUS:
      return <ImageIcon type={options[type][position] === 1 ? 'LOCK_OPEN' : 'LOCK_CLOSED'} height={vspt(8)} />;
    case FILTER_TYPE_MINIMUM_PLAYER_LEVEL:
      return <ImageIcon type="LEVEL_LIMIT" height={vspt(9)} />;
  }
}

export function FilterValue({ options, type, position }: FilterChoiceProps) {
  const styles = useStyles();
  const text = filterText(options, type, position);
  const isName = type === FILTER_TYPE_TEAM_COUNTRY && position !== 0;
  return isName ? (
    <Text style={styles.value}>{text}</Text>
  ) : (
    <Translation textStyles={styles.value}>{text}</Translation>
  );
}

const useStyles = createStyles(({ text }) => ({ value: text.p7 }));
