import {
  createStyles,
  dispatch,
  TEAM_MERGE_MIN_PLAYERS,
  useAppSelector,
  useScale,
  useShowTeamMergeInfo,
} from '../../core';
import { ImageIcon, Touchable, Translation } from '../../ui';
import { toggleTeamProfileShowMergeInfo } from '../teamProfile.slice';

/** Warns the members of a small team that it will be merged. */
export function TeamMergeInfoBar() {
  const styles = useStyles();
  const { vspt } = useScale();
  const { showMergeInfo } = useShowTeamMergeInfo();
  const isSmall = useAppSelector(
    ({ userAccount: { activeTeam } }) => activeTeam !== null && activeTeam.players < TEAM_MERGE_MIN_PLAYERS,
  );
  if (!showMergeInfo || !isSmall) return null;
  return (
    <Touchable onPress={() => dispatch(toggleTeamProfileShowMergeInfo(true))} style={styles.bar}>
      <Translation textStyles={styles.text} numberOfLines={1} adjustsFontSizeToFit>
        Teams with less than 12 players will be merged at the end of the season.
      </Translation>
      <ImageIcon type="INFO" height={vspt(8)} />
    </Touchable>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: vspt(13),
    gap: hspt(6),
    paddingHorizontal: hspt(8),
    backgroundColor: 'rgb(173, 9, 9)',
  },
  text: { ...text.p8, flexShrink: 1 },
}));
