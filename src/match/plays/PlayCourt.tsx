import { StyleSheet, View } from 'react-native';
import { Picture } from '../../ui';
import { useIsUserTeamAway } from '../sides';

interface PlayCourtProps {
  homePossession: number;
  awayPossession: number;
  /** Transparent, for the highlight behind it. */
  isFocused: boolean;
  isLivePlay: boolean;
}

/** The court behind a play's row, half of it in the colour of the leading side. A live play has floodlights and spectators. */
export function PlayCourt({ homePossession, awayPossession, isFocused, isLivePlay }: PlayCourtProps) {
  const isUserTeamAway = useIsUserTeamAway();
  const isAwayAhead = awayPossession > homePossession;
  const floor = isLivePlay ? 'row_play_live' : 'row_play';
  const leader = isAwayAhead === isUserTeamAway ? 'blue' : 'red';
  return (
    <View style={[fixed.court, isFocused && (isLivePlay ? fixed.lit : fixed.dim)]}>
      <Picture
        name={homePossession === awayPossession ? floor : `${floor}_${leader}`}
        resizeMode="stretch"
        style={[StyleSheet.absoluteFill, isAwayAhead && fixed.mirrored]}
      />
      {isLivePlay && <Picture name="row_play_crowd" style={[fixed.crowd, isUserTeamAway && fixed.mirrored]} />}
    </View>
  );
}

const fixed = StyleSheet.create({
  court: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  dim: { opacity: 0.7 },
  lit: { opacity: 0.88 },
  crowd: { position: 'absolute', top: 0, left: 0, width: '100%', height: '26%' },
  mirrored: { transform: [{ scaleX: -1 }] },
});
