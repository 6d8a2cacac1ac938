import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '../core';
import { ModalGround, Picture } from '../ui';

/** The background of the MVP modal. It is dimmed behind the players' names; until there are some, the trophy stands in it. */
export function MvpHall() {
  const isLadder = useAppSelector(({ mvpModal }) => mvpModal.activeTab === 'REWARDS');
  const hasNames = useAppSelector(
    ({ mvpModal }) => mvpModal.mvpRankings.length > 0 || !!mvpModal.previousSeason?.mvpRankings.length,
  );
  return (
    <ModalGround at="foot">
      <Picture name="bg_mvp_modal" resizeMode="stretch" style={StyleSheet.absoluteFill} />
      {!isLadder &&
        (hasNames ? <View style={fixed.dusk} /> : <Picture name="mvp_trophy_outline" style={fixed.trophy} />)}
    </ModalGround>
  );
}

const fixed = StyleSheet.create({
  trophy: { position: 'absolute', top: '5.5%', height: '33%', alignSelf: 'center' },
  dusk: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(16, 17, 26, 0.45)' },
});
