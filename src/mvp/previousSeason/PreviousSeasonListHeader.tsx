import { createStyles } from '../../core';
import { ListHeaderBackground, paleText, Translation } from '../../ui';

export function PreviousSeasonListHeader() {
  const styles = useStyles();
  return (
    <ListHeaderBackground propStyles={styles.bar}>
      <Translation textStyles={styles.title}>PREVIOUS SEASON</Translation>
    </ListHeaderBackground>
  );
}

const useStyles = createStyles(({ text }) => ({
  bar: { alignItems: 'center', justifyContent: 'center' },
  title: { ...text.p8, ...paleText },
}));
