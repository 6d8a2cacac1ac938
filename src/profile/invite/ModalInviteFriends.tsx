import { useEffect } from 'react';
import { useAppSelector } from '../../core';
import {
  CloseModalButton,
  CommonModalBgContainer,
  CommonModalContainer,
  CommonModalFooterContainer,
  CommonModalHeader,
} from '../../frame';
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
    <CommonModalContainer>
      <CommonModalHeader title="INVITE FRIENDS!">
        <CloseModalButton />
      </CommonModalHeader>
      <CommonModalBgContainer bgUri="bg_friends">
        <InviteText isFramed />
        <ProgressBar />
      </CommonModalBgContainer>
      <CommonModalFooterContainer>
        <InviteButton inModal />
      </CommonModalFooterContainer>
    </CommonModalContainer>
  );
}
