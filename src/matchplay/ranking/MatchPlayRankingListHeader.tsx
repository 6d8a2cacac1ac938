import { createStyles } from '../../core';
import { LinearGradient, LIST_HEADER_HEIGHT, Translation } from '../../ui';

export function MatchPlayRankingListHeader({ title }: { title: string }) {
  const styles = useStyles();
  return (
    <LinearGradient
      colors={['rgb(69, 75, 85)', 'rgb(45, 49, 56)', 'rgb(29, 29, 30)']}
      accessibilityRole="header"
      style={styles.header}
    >
      <Translation textStyles={styles.title}>{title}</Translation>
    </LinearGradient>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  header: {
    height: vspt(LIST_HEADER_HEIGHT),
    alignItems: 'flex-start',
    justifyContent: 'center',
    paddingLeft: hspt(10),
  },
  title: text.p8,
}));
