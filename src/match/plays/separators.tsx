import { createStyles, useAppSelector } from '../../core';
import { hairline, LinearGradient, Translation } from '../../ui';
import { useDidMatchStart } from '../sides';

const LABELS: Partial<Record<number, string>> = {
  0: 'Opening Tip',
  3: 'End of 1st Quarter',
  6: 'Half Time',
  9: 'End of 3rd Quarter',
  12: 'Full Time',
};
const REGULAR_PLAYS = 12;

/** Above the last play of each quarter, and of the match. */
export function MatchPerdiodsSeparator({ playNumber }: { playNumber: number }) {
  const styles = useStyles();
  const plays = useAppSelector(({ matchScreen }) => matchScreen.matchPlays.length);
  const label = playNumber > REGULAR_PLAYS && playNumber === plays ? 'End of Overtime' : LABELS[playNumber];
  if (!label) return null;
  return (
    <LinearGradient colors={['rgb(94, 96, 110)', 'rgb(60, 62, 77)']} style={styles.band}>
      <Translation textStyles={styles.label}>{label}</Translation>
    </LinearGradient>
  );
}

export const MatchStartSeparator = () => useDidMatchStart() && <MatchPerdiodsSeparator playNumber={0} />;

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  band: {
    width: '100%',
    height: vspt(11),
    alignItems: 'flex-start',
    justifyContent: 'center',
    paddingLeft: hspt(23),
    borderWidth: hairline,
    borderColor: 'rgba(0, 0, 0, 0.6)',
  },
  label: text.h8,
}));
