import { View } from 'react-native';
import { competitionOf, createStyles, HomeNavigationScreens, useAppSelector } from '../../core';
import { Picture } from '../../ui';

/** The competition's player behind a match's header; he steps back while a play's story is told in front of him. */
export function HeaderCompetitionBg() {
  const styles = useStyles();
  const type = useAppSelector(({ matchScreen }) => matchScreen.match.competition?.type ?? 0);
  const isDark = useAppSelector(
    ({ matchScreen, navigation }) =>
      matchScreen.stories.length > 0 && navigation.screen === HomeNavigationScreens.MatchPlay,
  );
  const picture = competitionOf(type)?.player;
  if (!picture) return null;
  return (
    <View style={styles.frame}>
      <Picture name={picture} style={[styles.picture, isDark && styles.dark]} />
    </View>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  frame: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: vspt(53),
    alignItems: 'center',
    justifyContent: 'flex-end',
    overflow: 'hidden',
  },
  picture: { height: vspt(61), aspectRatio: 1.6850152905198776 },
  dark: { opacity: 0.5 },
}));
