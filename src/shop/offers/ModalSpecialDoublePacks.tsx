import { View } from 'react-native';
import { BannerTypes, createStyles, openShop, useAppSelector, useTranslation } from '../../core';
import { CloseModalButton, Dialog, DialogButton, useCloseModal, useCloseWithout } from '../../frame';
import { Picture, Translation } from '../../ui';

/** Announces the season's bigger packs. */
export function ModalSpecialDoublePacks() {
  const styles = useStyles();
  const title = useTranslation('BIGGER PACKS');
  const closeModal = useCloseModal();
  useCloseWithout(
    useAppSelector(({ userAccount }) =>
      userAccount.banners.some(({ type }) => type === BannerTypes.SPECIAL_DOUBLE_PACKS),
    ),
  );
  const goToShop = () => {
    openShop('GOLD');
    closeModal();
  };
  return (
    <Dialog
      headerStyles={styles.header}
      header={
        <>
          <View role="heading" aria-label={title} style={styles.title}>
            <Picture name="spring_madness_bigger_packs_text" style={styles.lettering} />
          </View>
          <CloseModalButton />
        </>
      }
      picture="bg_spring_madness"
    >
      <Translation textStyles={styles.text}>Check out the exclusive offer in the shop!</Translation>
      <DialogButton onPress={goToShop} propStyles={styles.button}>
        VIEW
      </DialogButton>
    </Dialog>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  header: { zIndex: 1, height: vspt(28) },
  title: { position: 'absolute', top: -vspt(15), width: hspt(310), aspectRatio: 3 },
  lettering: { width: '100%', height: '100%' },
  text: { ...text.p7, textAlign: 'center' },
  button: { marginTop: vspt(6) },
}));
