import { View } from 'react-native';
import { createStyles, dispatch, useAppSelector } from '../../core';
import { MatchPlayPossessionBar, MatchPlayScore, MatchPlayThrowsCount } from '../../match';
import { hairline, Touchable } from '../../ui';
import { toggleScoreChanceTooltip } from '../matchPlayScreen.slice';
import { isPlayOver, useDeferredPlay } from '../usePlay';
import { MatchPlayCountdown } from './MatchPlayCountdown';
import { ScoreChanceTooltip } from './ScoreChanceTooltip';

/** The possession and the remaining time; a press explains what the possession is worth. */
export function MatchPlayScoreContainer() {
  const styles = useStyles();
  const isExplained = useAppSelector(({ matchPlayScreen }) => matchPlayScreen.scoreChanceTooltip);
  const { homePossession = 0, awayPossession = 0 } = useDeferredPlay();
  const isOver = useAppSelector(isPlayOver);
  const possession = { homePossession, awayPossession };
  return (
    <View style={[styles.place, isExplained && styles.explained]}>
      <Touchable activeOpacity={0.8} onPress={() => dispatch(toggleScoreChanceTooltip(true))} style={styles.box}>
        <View style={styles.score}>
          <MatchPlayScore {...possession} isMatchPlay />
          <View style={styles.middle}>
            <MatchPlayCountdown />
          </View>
        </View>
        <MatchPlayPossessionBar {...possession} />
        {!isOver && <MatchPlayThrowsCount />}
      </Touchable>
      <ScoreChanceTooltip />
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  place: { zIndex: 2, width: '95%', height: vspt(17) },
  // The explanation lies in front of the rising gains.
  explained: { zIndex: 6 },
  box: {
    height: '100%',
    justifyContent: 'center',
    paddingHorizontal: hspt(8),
    borderWidth: hairline,
    borderColor: 'black',
    borderRadius: vspt(2),
    backgroundColor: 'rgba(21, 22, 28, 0.8)',
  },
  score: { height: vspt(7.5), marginBottom: vspt(1) },
  middle: {
    position: 'absolute',
    top: 0,
    right: '20%',
    bottom: 0,
    left: '20%',
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
