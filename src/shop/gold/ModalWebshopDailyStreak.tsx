import { createStyles, logEvent, showMessage, thisPage, useAppSelector } from '../../core';
import { Dialog, DialogButton, useCloseModal } from '../../frame';
import { openLink } from '../../platform/links';
import { WEBSHOP_URL } from '../../platform/settings';
import { Picture, Translation } from '../../ui';

/** After several days of free gold, points to more of it in the web shop. */
export function ModalWebshopDailyStreak() {
  const styles = useStyles();
  const close = useCloseModal();
  const countryId = useAppSelector(({ userProfile }) => userProfile.userCountryId);

  const goToDailyStreak = async () => {
    const page = thisPage();
    const isOpen = await openLink(`${WEBSHOP_URL}${countryId}`);
    if (isOpen) logEvent('open_webshop_daily_streak');
    else showMessage('Cannot open the link', page);
    close();
  };

  return (
    <Dialog
      title="A free gift is waiting!"
      picture="bg_webshop_notice_modal"
      scene={<Picture name="webshop_notice_bundle_pack_icon" resizeMode="contain" style={styles.picture} />}
    >
      <Translation textStyles={styles.text}>Claim your reward and help your Team achieve greatness!</Translation>
      <DialogButton onPress={goToDailyStreak} propStyles={styles.button}>
        VIEW
      </DialogButton>
    </Dialog>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  picture: { width: '100%', height: '100%' },
  text: { ...text.p7, textAlign: 'center', marginTop: vspt(4), marginHorizontal: hspt(20) },
  button: { marginTop: vspt(6) },
}));
