import { View } from 'react-native';
import { createStyles, ModalTypes, openModal, useAppSelector, useScale } from '../../core';
import { Button, hairline, ImageIcon, ModalGround, Picture, Translation } from '../../ui';
import { PASS_BAR_HEIGHT } from '../ladder/sizes';
import { GOLD, PASS_HELD } from './headlines';

/** Covers the ladder's lower end: whether the player has the pass, and a button for it. */
export function MvpPassBar() {
  const styles = useStyles();
  const { vspt } = useScale();
  const hasMvpPass = useAppSelector(({ userAccount }) => userAccount.hasMvpPass);
  return (
    <View style={styles.bar}>
      <ModalGround at="bar" />
      <Picture name="mvp_pass_glow" style={styles.glow} />
      <ImageIcon type="MVP_PASS" height={vspt(31)} propStyles={styles.pass} />
      <View style={styles.words}>
        <Translation textContainer textStyles={styles.text} tagStyles={GOLD} numberOfLines={2} adjustsFontSizeToFit>
          {hasMvpPass ? PASS_HELD : 'UNLOCK ACCESS TO <b>EXCLUSIVE REWARDS</b>'}
        </Translation>
      </View>
      <Button
        color={hasMvpPass ? 'grey' : 'orange'}
        borderBottomWidth={2 * hairline}
        onPress={() => openModal({ type: ModalTypes.MvpPass })}
        propStyles={hasMvpPass ? styles.wideButton : styles.button}
      >
        {hasMvpPass ? 'BENEFITS' : 'GET'}
      </Button>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 4,
    height: vspt(PASS_BAR_HEIGHT),
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: hspt(24),
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
    borderBottomLeftRadius: vspt(3) - hairline,
    borderBottomRightRadius: vspt(3) - hairline,
    // Otherwise the ladder would show through the border.
    backgroundColor: 'rgb(27, 28, 36)',
  },
  glow: { height: vspt(38), aspectRatio: 1.304932735426009, marginTop: -vspt(12) },
  pass: { position: 'absolute', left: hspt(23), bottom: vspt(4) },
  words: { flex: 1, alignItems: 'center', paddingHorizontal: hspt(6) },
  text: text.h8,
  button: { width: hspt(105), height: vspt(20) },
  wideButton: { width: hspt(120), height: vspt(20) },
}));
