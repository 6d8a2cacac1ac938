import { View } from 'react-native';
import { COMMON_GRADIENT_COLORS, createStyles, useAppSelector, useScale } from '../../core';
import {
  hairline,
  ImageIcon,
  LinearGradient,
  Picture,
  PictureBackground,
  PlusIcon,
  SteelLight,
  Translation,
} from '../../ui';
import { GOLD, PASS_HELD } from './headlines';

/** The pass also refills the energy sooner. */
export function FooterEnergyInfo() {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={styles.perk}>
      <PlusIcon propStyles={styles.plus} />
      <PictureBackground name="glow_green" resizeMode="stretch" style={styles.strip}>
        <Translation textContainer textStyles={styles.perkText} numberOfLines={1} adjustsFontSizeToFit>
          {'Get free energy <b>2X FASTER</b>'}
        </Translation>
      </PictureBackground>
      <Picture name="jackpot_energy" style={styles.energy} />
      <ImageIcon type="CLOCK" height={vspt(13)} />
    </View>
  );
}

export function MvpPassBottomBar() {
  const styles = useStyles();
  const hasMvpPass = useAppSelector(({ userAccount }) => userAccount.hasMvpPass);
  const season = useAppSelector(({ userAccount }) => userAccount.season.number);
  return (
    <LinearGradient {...COMMON_GRADIENT_COLORS} style={styles.bar}>
      <SteelLight />
      <Translation
        textContainer
        textStyles={styles.barText}
        tagStyles={GOLD}
        values={{ season }}
        numberOfLines={2}
        adjustsFontSizeToFit
      >
        {hasMvpPass ? PASS_HELD : 'GET THE SEASON #season# <b>MVP PASS</b> NOW!'}
      </Translation>
    </LinearGradient>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  perk: {
    maxWidth: '100%',
    height: vspt(38),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: hspt(10),
  },
  plus: { height: vspt(9), marginRight: hspt(4) },
  strip: { flexShrink: 1, height: vspt(18), justifyContent: 'center', paddingLeft: hspt(14), paddingRight: hspt(36) },
  perkText: text.p7,
  energy: { height: vspt(24), marginLeft: -hspt(30), marginRight: hspt(4) },
  bar: {
    width: '100%',
    height: vspt(30),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: hspt(20),
    borderWidth: 2 * hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
    borderBottomLeftRadius: vspt(3),
    borderBottomRightRadius: vspt(3),
    overflow: 'hidden',
  },
  barText: text.h7small,
}));
