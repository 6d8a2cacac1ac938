import { Text, View } from 'react-native';
import { COMMON_GRADIENT_COLORS, createStyles, useAppSelector, useScale, useTranslation } from '../../core';
import { hairline, ImageIcon, LinearGradient } from '../../ui';

/** Aligns the badge to the side that will throw. */
const getContainerAlignItems = (home: number, away: number) => {
  if (home === away) return 'center';
  return home > away ? 'flex-start' : 'flex-end';
};

interface MatchPlayThrowsCountLayoutProps {
  alignItems: ReturnType<typeof getContainerAlignItems>;
  numberOfThrows: number;
}

function MatchPlayThrowsCountLayout({ alignItems, numberOfThrows }: MatchPlayThrowsCountLayoutProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const label = useTranslation('Shots');
  return (
    <View accessible role="img" aria-label={`${label}: ${numberOfThrows}`} style={[styles.strip, { alignItems }]}>
      <LinearGradient {...COMMON_GRADIENT_COLORS} style={styles.pill}>
        <View style={styles.content}>
          <ImageIcon type="BALL" height={vspt(5)} />
          <Text style={styles.number}>{numberOfThrows}</Text>
        </View>
      </LinearGradient>
    </View>
  );
}

interface PlayThrowsCountProps {
  numberOfThrows: number;
  homePossession: number;
  awayPossession: number;
}

export function PlayThrowsCount({ numberOfThrows, homePossession, awayPossession }: PlayThrowsCountProps) {
  return (
    <MatchPlayThrowsCountLayout
      alignItems={getContainerAlignItems(homePossession, awayPossession)}
      numberOfThrows={numberOfThrows}
    />
  );
}

/** For the play on screen. */
export function MatchPlayThrowsCount() {
  const play = useAppSelector(({ matchPlayScreen }) => matchPlayScreen.matchPlay);
  if (play.id === undefined || !play.numberOfThrows) return null;
  return <PlayThrowsCount {...play} numberOfThrows={play.numberOfThrows} />;
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  strip: { position: 'absolute', top: '100%', width: '98%', alignSelf: 'center', zIndex: 1 },
  pill: {
    height: vspt(7),
    overflow: 'hidden',
    borderWidth: hairline,
    borderColor: 'black',
    borderRadius: vspt(3.5),
  },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: hspt(3),
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
    borderRadius: vspt(3.5),
  },
  number: { ...text.h9, marginLeft: hspt(2) },
}));
