import { createStyles, useAppSelector } from '../../core';
import { Translation } from '../../ui';
import { NumberInput } from './NumberInput';
import { chosenPosition, SHIRT_POSITIONS } from './shirtOptions';
import { ShirtPatterns } from './ShirtPatterns';

const TITLES: Record<number, string> = {
  [SHIRT_POSITIONS.facebook]: 'Facebook Picture',
  [SHIRT_POSITIONS.team]: 'Team Kit',
};

export function ShirtDetails({ isTeamKit }: { isTeamKit: boolean }) {
  const styles = useStyles();
  const position = useAppSelector(chosenPosition);
  return (
    <>
      <Translation textStyles={styles.title}>{isTeamKit ? 'Number' : 'YOUR NUMBER'}</Translation>
      <NumberInput />
      <Translation textStyles={styles.title}>
        {isTeamKit ? 'Team Kit' : (TITLES[position] ?? 'Custom Pattern')}
      </Translation>
      <ShirtPatterns isTeamKit={isTeamKit} position={position} />
    </>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  title: {
    ...text.p7small,
    textAlign: 'left',
    textTransform: 'uppercase',
    marginTop: vspt(5),
    marginBottom: vspt(3),
    marginHorizontal: hspt(6),
  },
}));
