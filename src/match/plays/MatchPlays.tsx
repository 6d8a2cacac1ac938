import { useRef } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { createStyles, readState, useAppDispatch, useAppSelector, useScale } from '../../core';
import { useGameNavigation } from '../../frame';
import type { MatchPlaySummary } from '../../protocol';
import { Touchable } from '../../ui';
import { setMatchFocusedPlayId } from '../matchScreen.slice';
import { FinishedPlayStory } from '../story/FinishedPlayStory';
import { findPlayToShow, isMainPlayer } from './focusedPlay';
import { PlayNotFinishedRow } from './PlayNotFinishedRow';
import { MatchPerdiodsSeparator, MatchStartSeparator } from './separators';
import { useIsLivePlay } from './useSecondsOfPlay';

/** Vertical units. */
export const MATCH_PLAY_ROW_HEIGHT = 40;
/** So many rows stand above the one that is shown. */
const ROWS_ABOVE = 3;

const BACKGROUND = { accessible: false, accessibilityRole: undefined, tabIndex: -1 } as const;

function MatchPlayRow({ play }: { play: MatchPlaySummary }) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const navigation = useGameNavigation();
  const matchId = useAppSelector(({ matchScreen }) => matchScreen.match.id ?? 0);
  const isUserPlay = useAppSelector(({ userProfile }) => isMainPlayer(play, userProfile.userId));
  const isFocused = useAppSelector(({ matchScreen }) => matchScreen.focusedPlayId === play.id) || isUserPlay;
  const { id: playId, number, finished } = play;
  // A screen reader could not find the button in a row that is one itself.
  const hasButton = (useIsLivePlay(play.endsIn) || isFocused) && !finished;
  const press = () =>
    finished ? navigation.navigate('MatchPlay', { matchId, playId }) : dispatch(setMatchFocusedPlayId(playId));
  return (
    <>
      {finished && <MatchPerdiodsSeparator playNumber={number} />}
      <Touchable activeOpacity={0.8} onPress={press} {...(hasButton && BACKGROUND)} style={styles.row}>
        {finished ? (
          <FinishedPlayStory playStory={play} inMatchScreen isUserPlay={isUserPlay} />
        ) : (
          <PlayNotFinishedRow play={play} isFocused={isFocused} isUserPlay={isUserPlay} />
        )}
      </Touchable>
      {number === 1 && <MatchStartSeparator />}
    </>
  );
}

/** The plays of the match, the latest on top. */
export function MatchPlays() {
  const styles = useStyles();
  const { vspt } = useScale();
  const list = useRef<ScrollView>(null);
  const plays = useAppSelector(({ matchScreen }) => matchScreen.matchPlays);

  const showPlay = () => {
    const index = findPlayToShow(readState());
    if (index > ROWS_ABOVE) {
      list.current?.scrollTo({ y: (index - ROWS_ABOVE) * vspt(MATCH_PLAY_ROW_HEIGHT), animated: false });
    }
  };

  if (plays.length === 0) {
    return (
      <View style={styles.nothing}>
        <Text style={styles.text}>Match plays are not available</Text>
      </View>
    );
  }
  return (
    <ScrollView ref={list} onLayout={showPlay} style={styles.list} contentContainerStyle={styles.plays}>
      {plays.map((play) => (
        <MatchPlayRow key={play.id} play={play} />
      ))}
    </ScrollView>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  list: { flex: 1, width: '100%' },
  // The alerts of the menu below reach into the list.
  plays: { paddingBottom: vspt(8) },
  row: { width: '100%', height: vspt(MATCH_PLAY_ROW_HEIGHT) },
  nothing: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: text.p7,
}));
