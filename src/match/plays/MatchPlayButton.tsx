import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles, useAppSelector, useScale } from '../../core';
import { FlickerAnimationContainer } from '../../flip';
import { useGameNavigation } from '../../frame';
import { Button, ClockIcon, countdownText, FitText, hairline, LoadingContainer, Translation } from '../../ui';
import { useSecondsOfPlay } from './useSecondsOfPlay';

const LAST_MINUTE = 60;

interface MatchPlayNumberProps {
  playNumber: number;
  isPale?: boolean;
}

export function MatchPlayNumber({ playNumber, isPale = false }: MatchPlayNumberProps) {
  const styles = useStyles();
  return (
    <Translation
      textStyles={[styles.number, isPale && styles.pale]}
      values={{ number: playNumber }}
      numberOfLines={1}
      adjustsFontSizeToFit
    >
      MATCHPLAY #number#
    </Translation>
  );
}

/** Counts down to the end of the play, then waits for its result. */
export function ButtonCountdown({ endsIn }: { endsIn: number }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const left = useSecondsOfPlay(endsIn);
  if (left < 0) return <LoadingContainer height={vspt(7)} />;
  return (
    <FlickerAnimationContainer isActive={left < LAST_MINUTE}>
      <View style={styles.row}>
        <ClockIcon propStyles={styles.clock} />
        <FitText style={styles.caption}>{countdownText(left, 'mm:ss')}</FitText>
      </View>
    </FlickerAnimationContainer>
  );
}

export function ButtonText({ isUserTeamMatch, isUserPlay }: { isUserTeamMatch: boolean; isUserPlay: boolean }) {
  const styles = useStyles();
  if (!isUserTeamMatch) return <FitText style={styles.caption}>VS</FitText>;
  return (
    <Translation textStyles={styles.caption} numberOfLines={1} adjustsFontSizeToFit>
      {isUserPlay ? 'ATTACK' : 'ASSIST'}
    </Translation>
  );
}

interface MatchPlayButtonProps {
  playId: number;
  playNumber: number;
  isFocused: boolean;
  isPlayClosed: boolean;
  children: ReactNode;
}

/** Opens the play. */
export function MatchPlayButton({ playId, playNumber, isFocused, isPlayClosed, children }: MatchPlayButtonProps) {
  const styles = useStyles();
  const navigation = useGameNavigation();
  const matchId = useAppSelector(({ matchScreen }) => matchScreen.match.id ?? 0);
  const face = (
    <View style={styles.face}>
      <MatchPlayNumber playNumber={playNumber} />
      <View style={styles.content}>{children}</View>
    </View>
  );
  if (isPlayClosed) return <View style={[styles.box, styles.closed]}>{face}</View>;
  return (
    <Button
      color={isFocused ? 'orange' : 'grey'}
      borderHorizontalWidth={0}
      borderBottomWidth={3 * hairline}
      animated
      propStyles={styles.box}
      onPress={() => navigation.navigate('MatchPlay', { matchId, playId })}
    >
      {face}
    </Button>
  );
}

const useStyles = createStyles(({ vspt, hspt, text, boxShrink }) => ({
  number: { ...text.h8small, letterSpacing: -0.5, textAlign: 'center' },
  pale: { color: 'rgba(255, 255, 255, 0.4)' },
  row: { flexDirection: 'row', alignItems: 'center' },
  clock: { height: vspt(6), marginRight: hspt(3) },
  caption: { ...text.h7, textAlign: 'center' },
  box: { width: hspt(110), maxWidth: '100%', height: vspt(18), marginBottom: vspt(2) },
  closed: {
    borderWidth: hairline,
    borderColor: 'rgba(164, 184, 240, 0.55)',
    borderRadius: vspt(2),
    backgroundColor: 'rgb(52, 63, 112)',
  },
  face: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: hspt(4),
    transform: [{ scale: boxShrink }],
  },
  content: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
}));
