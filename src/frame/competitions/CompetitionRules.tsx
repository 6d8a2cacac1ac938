import { type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { createStyles, fonts, useInnerPage, useScale } from '../../core';
import { hairline, ModalGround, Picture, Translation } from '../../ui';

/** Covers a competition's content below its header. If the rules leave enough room below them, the coach explains them. */
export function CompetitionRules({ children }: { children: ReactNode }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const [room, setRoom] = useState(0);
  useInnerPage();
  return (
    <View style={styles.pane}>
      <ModalGround at="foot" floor="modal_floor" />
      <View style={styles.box}>{children}</View>
      <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)} style={styles.room}>
        {room > vspt(50) && <Picture name="hall_coach" resizeMode="contain" style={styles.coach} />}
      </View>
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
    overflow: 'hidden',
  },
  box: {
    paddingTop: vspt(12),
    paddingBottom: vspt(3),
    marginBottom: vspt(3),
    paddingHorizontal: hspt(20),
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
    backgroundColor: 'rgba(21, 22, 28, 0.9)',
  },
  room: { flex: 1, justifyContent: 'flex-end' },
  coach: { flex: 1, maxHeight: vspt(78), width: '100%' },
  rule: { flexDirection: 'row', marginBottom: vspt(9) },
  words: { flex: 1, alignItems: 'flex-start' },
  text: { ...text.p8, textAlign: 'left' },
  bullet: { ...text.p8, fontFamily: fonts.mainFFB },
}));
