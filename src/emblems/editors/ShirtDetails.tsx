import { createStyles } from '../../core';
import { Translation } from '../../ui';
import { NumberInput } from './NumberInput';
import { type Editing, SHIRT_POSITIONS } from './shirtOptions';
import { ShirtPatterns } from './ShirtPatterns';

const TITLES: Record<number, string> = {
  [SHIRT_POSITIONS.facebook]: 'Facebook Picture',
  [SHIRT_POSITIONS.team]: 'Team Kit',
};

interface ShirtDetailsProps extends Editing {
  /** The selected option. */
  position: number;
}

export function ShirtDetails({ position, ...editing }: ShirtDetailsProps) {
  const styles = useStyles();
  const isTeamKit = editing.editor.isTeamShirtEdit;
  return (
    <>
      <Translation textStyles={styles.title}>{isTeamKit ? 'Number' : 'YOUR NUMBER'}</Translation>
      <NumberInput {...editing} />
      <Translation textStyles={styles.title}>
        {isTeamKit ? 'Team Kit' : (TITLES[position] ?? 'Custom Pattern')}
      </Translation>
      <ShirtPatterns {...editing} position={position} />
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
