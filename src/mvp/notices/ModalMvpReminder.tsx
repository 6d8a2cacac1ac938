import { StyleSheet, View } from 'react-native';
import { createStyles, ModalTypes, openModal, useAppSelector, useSpecialSeasonImage } from '../../core';
import { MVP_COMPETITION_TYPE } from '../../protocol';
import { Dialog, DialogButton, useCloseModal } from '../../frame';
import { hairline, LinearGradient, Picture, Translation, TrophyImage } from '../../ui';

const GREEN = {
  colors: [
    'rgba(21, 179, 30, 0)',
    'rgba(21, 179, 30, 0.4)',
    'rgb(21, 179, 30)',
    'rgba(21, 179, 30, 0.4)',
    'rgba(21, 179, 30, 0)',
  ],
  locations: [0, 0.2, 0.5, 0.8, 1],
  start: { x: 0, y: 0.5 },
  end: { x: 1, y: 0.5 },
} as const;

/** Invites the player to look at the MVP rewards. */
export function ModalMvpReminder() {
  const styles = useStyles();
  const close = useCloseModal();
  const isSpecial = useAppSelector(({ userAccount }) => userAccount.hasSpecialSeason);
  const picture = useSpecialSeasonImage('bg_missions');
  const view = () => {
    close();
    openModal({ type: ModalTypes.Mvp });
  };
  return (
    <View style={styles.column}>
      <Dialog
        title={isSpecial ? '' : 'MVP'}
        header={isSpecial && <LinearGradient {...GREEN} style={styles.band} />}
        picture={picture}
        scene={
          <>
            <Picture name="mvp_splash_gift_gold" resizeMode="contain" style={styles.gift} />
            <View style={styles.onGround}>
              <Picture name="trophy_shadow" style={styles.shadow} />
              <TrophyImage competitionType={MVP_COMPETITION_TYPE} propStyles={styles.trophy} />
            </View>
          </>
        }
        footerStyles={styles.footer}
      >
        <Translation textStyles={styles.text}>
          Check out the MVP rewards and start competing for the MVP trophy!
        </Translation>
        <DialogButton onPress={view} borderBottomWidth={4 * hairline} propStyles={styles.button}>
          VIEW
        </DialogButton>
      </Dialog>
      {isSpecial && (
        <View style={styles.title}>
          <Picture name="special_season_mvp_modal_text" style={fixed.whole} />
        </View>
      )}
    </View>
  );
}

const fixed = StyleSheet.create({ whole: { width: '100%' } });

const useStyles = createStyles(({ vspt, hspt, text, aspectRatioScale }) => ({
  column: { width: '100%', alignItems: 'center' },
  band: { width: '75%', height: '100%' },
  trophy: { height: vspt(58) * aspectRatioScale },
  // As far from the trophy as the board in the picture.
  gift: { position: 'absolute', top: '30%', left: '9%', width: '22%', height: '58%' },
  onGround: { alignItems: 'center' },
  // The foot stands in its middle.
  shadow: { position: 'absolute', bottom: -vspt(5) * aspectRatioScale, height: vspt(15) * aspectRatioScale },
  footer: { height: 'auto', paddingVertical: vspt(9) },
  text: { ...text.p7, paddingHorizontal: hspt(20) },
  button: { width: hspt(120), height: vspt(22), marginTop: vspt(9) },
  title: { position: 'absolute', top: -vspt(20), width: hspt(250), marginLeft: hspt(50), pointerEvents: 'none' },
}));
