import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { createStyles, fonts } from '../../core';
import { hairline, ModalGround, Translation } from '../../ui';

/** Covers a competition's content below its header. */
export function CompetitionRules({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.pane}>
      <ModalGround at="foot" />
      <View style={styles.box}>{children}</View>
    </View>
  );
}

interface CompetitionRuleProps {
  children: string;
  isBullet?: boolean;
}

export function CompetitionRule({ children, isBullet = false }: CompetitionRuleProps) {
  const styles = useStyles();
  return (
    <View style={styles.rule}>
      {isBullet && <Text style={styles.bullet}>{'• '}</Text>}
      <View style={styles.words}>
        <Translation textStyles={styles.text}>{children}</Translation>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text, MODAL_LARGE_CONTENT_CONTAINER_HEIGHT }) => ({
  pane: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: MODAL_LARGE_CONTENT_CONTAINER_HEIGHT,
    padding: hspt(5),
  },
  box: {
    flex: 1,
    paddingTop: vspt(12),
    paddingHorizontal: hspt(20),
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
    backgroundColor: 'rgba(21, 22, 28, 0.9)',
  },
  rule: { flexDirection: 'row', marginBottom: vspt(9) },
  words: { flex: 1, alignItems: 'flex-start' },
  text: { ...text.p8, textAlign: 'left' },
  bullet: { ...text.p8, fontFamily: fonts.mainFFB },
}));
