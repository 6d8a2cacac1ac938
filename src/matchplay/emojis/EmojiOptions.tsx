import { Pressable, View } from 'react-native';
import {
  carryOut,
  createStyles,
  dispatch,
  get,
  readState,
  showRefusal,
  thisPage,
  useAppSelector,
  useBusy,
  useInnerPage,
} from '../../core';
import { AndroidBackPressEventCatcher, Coverable, EmojiIcon, hairline, Touchable } from '../../ui';
import { toggleEmoji } from '../api';
import { toggleMatchPlayEmojiOptions, updateMatchPlayEmojis } from '../matchPlayScreen.slice';
import { useEmoji } from './useEmoji';

const OPTIONS = [
  { emoji: 8, name: 'Thumbs up' },
  { emoji: 1, name: 'Laughing' },
  { emoji: 2, name: 'Strong' },
  { emoji: 3, name: 'Clapping' },
  { emoji: 4, name: 'On fire' },
  { emoji: 5, name: 'Angry' },
  { emoji: 6, name: 'Crying' },
  { emoji: 7, name: 'Cool' },
];
const NONE = 0;

interface EmojiOptionsProps {
  onDismiss: () => void;
  onSelect: (emoji: number) => void;
}

function EmojiOptions({ onDismiss, onSelect }: EmojiOptionsProps) {
  const styles = useStyles();
  useInnerPage();
  const chosen = useEmoji(useAppSelector(({ userProfile }) => userProfile.userId));
  return (
    <Coverable isCovered={false} takesFocus style={styles.layer}>
      <AndroidBackPressEventCatcher onAndroidBackPress={onDismiss} />
      <Pressable accessible={false} tabIndex={-1} onPress={onDismiss} style={styles.ground} />
      <View style={styles.column}>
        <View style={styles.panel}>
          {OPTIONS.map(({ emoji, name }) => (
            <Touchable
              key={emoji}
              label={name}
              isChosen={emoji === chosen}
              activeOpacity={0.8}
              onPress={() => onSelect(emoji === chosen ? NONE : emoji)}
              style={[styles.option, emoji === chosen && styles.chosen]}
            >
              <EmojiIcon emoji={emoji} />
            </Touchable>
          ))}
        </View>
      </View>
      <View style={styles.flipButton} />
      <View style={styles.column} />
    </Coverable>
  );
}

const close = () => dispatch(toggleMatchPlayEmojiOptions(false));

/** The picker stays open until the server has accepted or refused the emoji. */
const send = async (emoji: number) => {
  const page = thisPage();
  const { matchScreen, matchPlayScreen, userProfile } = readState();
  const { id: matchId = 0 } = matchScreen.match;
  const { id: playId = 0 } = matchPlayScreen.matchPlay;
  const { userId } = userProfile;
  const finish = () => {
    dispatch(updateMatchPlayEmojis({ playId, userId, emoji }));
    page.finish(close);
  };
  const done = await carryOut({
    name: `emoji ${emoji} in play ${playId}`,
    sets: `emoji in play ${playId}`,
    request: () => toggleEmoji(matchId, playId, emoji),
    hasHappened: async () => {
      const { emojis = [] } = await get(`matches/${matchId}/play/${playId}`);
      return (emojis.find((entry) => entry.userId === userId)?.emoji ?? NONE) === emoji;
    },
    complain: (refusal, told, isAnswer) => {
      showRefusal(refusal, told);
      if (isAnswer) page.finish(close);
    },
    onLate: finish,
  });
  if (done) finish();
};

export function MatchPlayEmojiOptionsContainer() {
  const isOpen = useAppSelector(({ matchPlayScreen }) => matchPlayScreen.emojiOptions);
  const { run } = useBusy(send);
  if (!isOpen) return null;
  return <EmojiOptions onDismiss={close} onSelect={(emoji) => void run(emoji)} />;
}

const useStyles = createStyles(({ vspt, hspt, MENU_HEIGHT }) => ({
  layer: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: MENU_HEIGHT,
    left: 0,
    zIndex: 200,
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingHorizontal: '3%',
  },
  ground: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  column: { flex: 1, alignItems: 'center', pointerEvents: 'box-none' },
  flipButton: { height: vspt(23), aspectRatio: 2.823943661971831, pointerEvents: 'none' },
  panel: {
    width: hspt(60),
    marginBottom: vspt(34),
    paddingVertical: vspt(4),
    borderWidth: 2 * hairline,
    borderColor: 'black',
    borderRadius: vspt(2),
    backgroundColor: 'white',
  },
  option: { height: vspt(14), alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: 'rgb(108, 194, 247)' },
}));
