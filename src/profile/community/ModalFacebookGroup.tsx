import { createStyles, SHARE_LINKS, TransferWindowStatuses, useAppSelector } from '../../core';
import { CloseModalButton, Dialog, DialogButton, useCloseModal, useCloseWithout } from '../../frame';
import { Translation } from '../../ui';
import { openCommunity } from './openCommunity';

function JoinButton() {
  const styles = useStyles();
  const close = useCloseModal();
  return (
    <DialogButton onPress={() => openCommunity(SHARE_LINKS.facebookGroup, close)} propStyles={styles.button}>
      JOIN
    </DialogButton>
  );
}

/** Invites the player to the Facebook group, where teams look for players. */
export function ModalFacebookGroup() {
  const styles = useStyles();
  useCloseWithout(
    useAppSelector(({ userAccount }) => userAccount.transferWindow.status === TransferWindowStatuses.OPEN),
  );
  return (
    <Dialog
      title="TRANSFER WINDOW IS NOW OPEN"
      titleStyles={styles.title}
      header={<CloseModalButton />}
      picture="bg_facebook_transfers_group_modal"
    >
      <Translation textStyles={styles.text} icons={[{ type: 'FACEBOOK', propStyles: styles.icon }]}>
        Join the official Hoopvale #icon#Group to find a Team
      </Translation>
      <JoinButton />
    </Dialog>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  title: text.h7,
  text: text.p7,
  icon: { height: vspt(10) },
  button: { marginTop: vspt(7) },
}));
