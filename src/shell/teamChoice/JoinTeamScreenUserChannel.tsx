import { useEffect, useState } from 'react';
import { setSocketOpened, TesselWS, useAppDispatch, useAppSelector, useChannel, userChannel } from '../../core';
import { AppStateHandler } from '../../ui';
import { enterTeam } from './enterTeam';

const APPLICATION_APPROVED = 9;

/** Hears when a captain takes the player in. */
function UserChannelComponent({ userId }: { userId: number }) {
  const [isInForeground, setIsInForeground] = useState(true);
  useChannel(userChannel, isInForeground ? userId : 0, {
    UserEventCreated: ({ userEvent }) => {
      if (userEvent.type !== APPLICATION_APPROVED) return;
      void enterTeam({ ...userEvent.team, captainUserId: userEvent.captain.id });
    },
  });
  return <AppStateHandler onAppResume={() => setIsInForeground(true)} onAppBlured={() => setIsInForeground(false)} />;
}

export function JoinTeamScreenUserChannel() {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(({ common }) => common.socketOpened);
  const userId = useAppSelector(({ userProfile }) => userProfile.userId);
  useEffect(() => {
    void TesselWS.connect().then(() => dispatch(setSocketOpened(true)));
  }, [dispatch]);
  return isOpen && <UserChannelComponent userId={userId} />;
}
