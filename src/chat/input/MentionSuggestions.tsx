import { ScrollView, Text, View } from 'react-native';
import { createStyles, useAppSelector, useScale } from '../../core';
import { UserAvatar } from '../../emblems';
import type { Player } from '../../protocol';
import { hairline, LiveBullet, Touchable } from '../../ui';
import { useChat, useChatKind } from '../chatKinds';
import { startsWith } from './mentions';

interface MentionSuggestionsProps {
  /** What was typed after the "@"; undefined outside a mention. */
  keyword?: string;
  /** Whether the name still fits into the message. */
  fits: (player: Player) => boolean;
  onSuggestionPress: (player: Player) => void;
}

function Suggestion({ player, onPress }: { player: Player; onPress: () => void }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const { teamIdOf } = useChatKind();
  const isOnline = useAppSelector((state) => state.onlineUsers.teamOnlineUsers[teamIdOf(state)]?.includes(player.id));
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <View>
        <UserAvatar avatar={player.avatar} height={vspt(15)} />
        {isOnline && <LiveBullet label="Online" propStyles={styles.online} />}
      </View>
      <Text style={styles.name} numberOfLines={1}>
        {player.playerUsername}
      </Text>
    </Touchable>
  );
}

/** Members whose names start with the keyword, above the input. */
export function MentionSuggestions({ keyword, fits, onSuggestionPress }: MentionSuggestionsProps) {
  const styles = useStyles();
  const players = useChat(({ suggestedTeamPlayers }) => suggestedTeamPlayers);
  if (keyword === undefined || players.length === 0) return null;
  const meant = players.filter((player) => startsWith(player.playerUsername, keyword) && fits(player));
  // Names may contain spaces, but without a match the mention has ended.
  if (meant.length === 0 && keyword.includes(' ')) return null;
  return (
    <ScrollView keyboardShouldPersistTaps="always" style={styles.box}>
      {meant.map((player) => (
        <Suggestion key={player.id} player={player} onPress={() => onSuggestionPress(player)} />
      ))}
    </ScrollView>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  box: {
    position: 'absolute',
    right: hspt(4),
    bottom: 0,
    left: hspt(4),
    maxHeight: vspt(90),
    borderWidth: hairline,
    borderColor: 'rgb(128, 145, 167)',
    borderRadius: vspt(2),
    backgroundColor: 'rgb(32, 33, 41)',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: hspt(5),
    paddingVertical: vspt(2),
    paddingHorizontal: hspt(6),
  },
  online: { position: 'absolute', top: -vspt(1), right: -vspt(1) },
  name: { ...text.p7small, flexShrink: 1 },
}));
