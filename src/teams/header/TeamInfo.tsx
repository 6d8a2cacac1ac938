import { Text, View } from 'react-native';
import { createStyles, useAppSelector, useScale } from '../../core';
import { Flag, ImageIcon, PlayersIcon, softTextShadow, Translation } from '../../ui';
import { TouchableWrapper } from './TouchableWrapper';

function Status({ isOpen }: { isOpen: boolean }) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <TouchableWrapper info={isOpen ? 'Anyone can Join' : 'Must Apply and be approved to Join'} propStyles={styles.chip}>
      <ImageIcon type={isOpen ? 'LOCK_OPEN' : 'LOCK_CLOSED'} height={vspt(7)} />
      <Translation textStyles={styles.fact}>{isOpen ? 'Open' : 'Request'}</Translation>
    </TouchableWrapper>
  );
}

/** The club's key figures. */
export function TeamInfo() {
  const styles = useStyles();
  const { vspt } = useScale();
  const { teamLevel, flag, players, maxPlayers, status, minRequiredLevel } = useAppSelector(
    ({ teamProfile }) => teamProfile.team,
  );
  return (
    <View style={styles.row}>
      <ImageIcon type="LEVEL" height={vspt(7)} />
      <Text style={styles.level}>{teamLevel}</Text>
      {!!flag && <Flag type={flag} propStyles={{ height: vspt(10) }} />}
      <View style={styles.chips}>
        <TouchableWrapper info="Team Members" propStyles={styles.chip}>
          <PlayersIcon propStyles={{ height: vspt(6) }} />
          <Text style={styles.fact}>{`${players}/${maxPlayers}`}</Text>
        </TouchableWrapper>
        <Status isOpen={status === 'open'} />
        {!!minRequiredLevel && (
          <TouchableWrapper info="Level required to Join" propStyles={styles.chip}>
            <ImageIcon type="LEVEL_LIMIT" height={vspt(8)} />
            <Text style={styles.fact}>{`${minRequiredLevel}+`}</Text>
          </TouchableWrapper>
        )}
      </View>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  row: { flexDirection: 'row', alignItems: 'center', height: vspt(14), marginBottom: vspt(1) },
  level: { ...text.p7, ...softTextShadow, marginLeft: hspt(4), marginRight: hspt(10) },
  chips: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: hspt(5) },
  chip: {
    height: vspt(12),
    flexDirection: 'row',
    alignItems: 'center',
    gap: hspt(5),
    paddingHorizontal: hspt(8),
    borderRadius: vspt(2),
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  fact: text.h8,
}));
