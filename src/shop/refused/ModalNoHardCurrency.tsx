import { createStyles, openShop, useAppSelector } from '../../core';
import { Dialog, useCloseModal, useCloseWithMore } from '../../frame';
import { Button } from '../../ui';

/** `okButton`: without a link to the shop, which would lead the player away from a form. */
export function ModalNoHardCurrency({ okButton = false }: { okButton?: boolean }) {
  const styles = useStyles();
  const close = useCloseModal();
  useCloseWithMore(useAppSelector(({ userAccount }) => userAccount.hardCurrency));

  const goOn = () => {
    close();
    if (!okButton) openShop('GOLD');
  };

  return (
    <Dialog title="NOT ENOUGH GOLD" picture="bg_no_hard_currency_modal">
      <Button onPress={goOn} propStyles={styles.button} captionStyles={styles.caption}>
        {okButton ? 'OK' : 'GO TO SHOP'}
      </Button>
    </Dialog>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  button: { width: hspt(180), height: vspt(26) },
  caption: text.h6,
}));
