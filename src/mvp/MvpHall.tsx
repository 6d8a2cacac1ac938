import { StyleSheet, View } from 'react-native';
import { createStyles, useAppSelector } from '../core';
import { ModalGround, Picture } from '../ui';
import { PASS_BAR_HEIGHT } from './ladder/sizes';

/**
 * The background of the MVP modal: beside the rewards stands a winner. It is dimmed behind the players' names; until there are
 * some, the trophy stands in it.
 */
export function MvpHall() {
  const styles = useStyles();
  const isLadder = useAppSelector(({ mvpModal }) => mvpModal.activeTab === 'REWARDS');
  const hasNames = useAppSelector(
    ({ mvpModal }) => mvpModal.mvpRankings.length > 0 || !!mvpModal.previousSeason?.mvpRankings.length,
  );
  return (
    <ModalGround at="foot">
      <Picture name="bg_mvp_modal" resizeMode="stretch" style={StyleSheet.absoluteFill} />
      {isLadder && <Picture name="mvp_champion" style={styles.champion} />}
      {!isLadder &&
        (hasNames ? <View style={fixed.dusk} /> : <Picture name="mvp_trophy_outline" style={fixed.trophy} />)}
    </ModalGround>
  );
}

const fixed = StyleSheet.create({
  trophy: { position: 'absolute', top: '5.5%', height: '33%', alignSelf: 'center' },
  dusk: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(16, 17, 26, 0.45)' },
});

const useStyles = createStyles(({ vspt }) => ({
  // The cards leave this much free at the left.
  champion: { position: 'absolute', left: 0, bottom: vspt(PASS_BAR_HEIGHT), height: vspt(106) },
}));
