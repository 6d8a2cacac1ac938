import { useEffect } from 'react';
import { useAppSelector } from '../../core';
import { CloseModalButton, Dialog } from '../../frame';
import { setItem } from '../../platform/storage';
import { InviteButton } from './InviteButton';
import { InviteText, ProgressBar } from './inviteProgress';
import { lastSeenKey } from './offerInvitation';

export function ModalInviteFriends() {
  const userId = useAppSelector(({ userProfile }) => userProfile.userId);

  useEffect(() => {
    void setItem(lastSeenKey(userId), String(Date.now()));
  }, [userId]);

  return (
    <Dialog
      title="INVITE FRIENDS!"
      header={<CloseModalButton />}
      picture="bg_invite_friends"
      scene={
        <>
          <InviteText />
          <ProgressBar />
        </>
      }
    >
      <InviteButton inModal />
    </Dialog>
  );
}
