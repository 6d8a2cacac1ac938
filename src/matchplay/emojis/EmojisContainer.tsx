import { View } from 'react-native';
import { createStyles, dispatch, useAppSelector } from '../../core';
import { Button, EmojiIcon, hairline } from '../../ui';
import { toggleMatchPlayEmojiOptions } from '../matchPlayScreen.slice';
import { useIsOwnMatch, useIsUserTeamAway } from '../../match';
import { playOf, sideOf } from '../usePlay';

function EmojiButton({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  return (
    <Button label="Emoji" color="grey" borderBottomWidth={4 * hairline} propStyles={styles.button} onPress={onPress}>
      <EmojiIcon emoji={0} />
    </Button>
  );
}

/** For a player who takes part in his own team's play, also after its end. */
export function EmojisContainer() {
  const styles = useStyles();
  const isOwnMatch = useIsOwnMatch();
  const isAwayTeam = useIsUserTeamAway();
  const takesPart = useAppSelector((state) => {
    const { players, supporters } = sideOf(playOf(state), isAwayTeam);
    return [...players, ...supporters].some(({ user }) => user.id === state.userProfile.userId);
  });
  return (
    <View style={styles.cell}>
      {isOwnMatch && takesPart && <EmojiButton onPress={() => dispatch(toggleMatchPlayEmojiOptions(true))} />}
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  cell: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center', paddingBottom: vspt(7) },
  button: { width: hspt(100), height: vspt(14) },
}));
