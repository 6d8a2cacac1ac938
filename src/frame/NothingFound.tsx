import { createStyles } from '../core';
import { GlowAlert, Translation } from '../ui';

/** Shown in place of an empty list. */
export function NothingFound() {
  const styles = useStyles();
  return (
    <GlowAlert propStyles={styles.alert}>
      <Translation textStyles={styles.text}>No results found.</Translation>
    </GlowAlert>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  alert: { width: '96%', marginVertical: vspt(4), alignSelf: 'center' },
  text: { ...text.p8, textAlign: 'left' },
}));
