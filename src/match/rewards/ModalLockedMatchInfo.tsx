import { Text, View } from 'react-native';
import { createStyles, useTranslation } from '../../core';
import { CommonModalContainer, CommonModalFooterContainer, ModalHeaderBar, useCloseModal } from '../../frame';
import { Button, hairline, ModalGround, Translation } from '../../ui';

const REASONS = [
  'Real-time live matches',
  'Play against teams from all over the world',
  'Up to 48 players',
  'Climb the leaderboards with your team',
  'Help teammates, score baskets and win trophies!',
] as const;

function Reason({ children }: { children: (typeof REASONS)[number] }) {
  const styles = useStyles();
  return <Text style={styles.reason}>{`•   ${useTranslation(children)}`}</Text>;
}

/** Explains to a new player that he reaches the matches through the academies. */
export function ModalLockedMatchInfo() {
  const styles = useStyles();
  return (
    <CommonModalContainer floor="modal_floor" propStyles={styles.frame}>
      <View style={styles.picture}>
        <ModalGround at="top" picture="bg_match_locked_info" />
        <ModalHeaderBar title="Play Live Matches!" />
      </View>
      <View style={styles.condition}>
        <Translation textStyles={styles.conditionText} icons={[{ type: 'ACADEMY_3', propStyles: styles.academy }]}>
          Finish #icon#Academy III to unlock
        </Translation>
      </View>
      <View style={styles.reasons}>
        {REASONS.map((reason) => (
          <Reason key={reason}>{reason}</Reason>
        ))}
      </View>
      <CommonModalFooterContainer propStyles={styles.footer}>
        <Button propStyles={styles.button} onPress={useCloseModal()} captionStyles={styles.caption}>
          GOT IT
        </Button>
      </CommonModalFooterContainer>
    </CommonModalContainer>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  frame: { top: -vspt(7) },
  picture: { width: '100%', aspectRatio: 1040 / 409 },
  condition: { height: vspt(20), alignItems: 'center', justifyContent: 'center' },
  conditionText: text.p7,
  academy: { height: vspt(9) },
  reasons: {
    width: '99%',
    paddingVertical: vspt(6),
    paddingHorizontal: hspt(20),
    rowGap: vspt(5),
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
    backgroundColor: 'rgba(21, 22, 28, 0.6)',
  },
  reason: text.p7small,
  footer: { height: vspt(60) },
  button: { width: hspt(140), height: vspt(23) },
  caption: text.h5small,
}));
