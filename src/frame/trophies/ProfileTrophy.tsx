import { type ReactNode, useRef } from 'react';
import type { View } from 'react-native';
import { createStyles, dispatch, setTrophiesTooltip, useScale } from '../../core';
import type { Trophy } from '../../protocol';
import { measureInGame, Touchable } from '../../ui';
import { TROPHY_RATIO, TrophyFigure } from './TrophyFigure';
import { spokenCareerTrophy } from './spokenTrophy';
import { TrophiesCount } from './TrophiesCount';

/** An open tooltip is closed first, so that the next one is shown for its full time. */
const CHANGE = 50;

export const useCareerTrophyHeight = () => {
  const { hspt, boxShrink } = useScale();
  return (hspt(62) / TROPHY_RATIO) * boxShrink;
};

interface ProfileTrophyProps {
  trophy: Trophy;
  /** In place of the trophy's picture. */
  children?: ReactNode;
}

/** A trophy of a whole career; a press shows the places it was won for. */
export function ProfileTrophy({ trophy, children }: ProfileTrophyProps) {
  const styles = useStyles();
  const height = useCareerTrophyHeight();
  const cell = useRef<View>(null);
  const { type, place, count = 0 } = trophy;

  const explain = () => {
    dispatch(setTrophiesTooltip(null));
    setTimeout(() => {
      measureInGame(cell.current, (measurements) => dispatch(setTrophiesTooltip({ measurements, trophy })));
    }, CHANGE);
  };

  return (
    <Touchable ref={cell} label={spokenCareerTrophy(trophy)} onPress={explain} style={styles.cell}>
      {children || <TrophyFigure type={type} place={place} isWon={count > 0} height={height} isOnShelf />}
      <TrophiesCount count={count} />
    </Touchable>
  );
}

const useStyles = createStyles(() => ({ cell: { width: `${100 / 6}%`, alignItems: 'center' } }));
