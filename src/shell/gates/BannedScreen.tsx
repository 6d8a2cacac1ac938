import { useEffect, useState } from 'react';
import { toggleIsBanned, useAppDispatch } from '../../core';
import type { BanData } from '../../protocol';
import { AppStateHandler, LoadingContainer } from '../../ui';
import { getBanStatus } from '../api';
import { LogoutHandler } from '../LogoutHandler';
import { BanDialog } from './BanDialog';
import { DialogLayer, QueuedError } from './DialogLayer';
import { GateBackground } from './GateBackground';

const RETRY_DELAY = 5000;

/** Asked again on every return to the game, since a ban may have been lifted or changed. */
const useBan = () => {
  const dispatch = useAppDispatch();
  const [ban, setBan] = useState<BanData | null>(null);
  const [question, setQuestion] = useState(0);
  const askAgain = () => setQuestion((last) => last + 1);

  useEffect(() => {
    let retry: ReturnType<typeof setTimeout> | undefined;
    getBanStatus().then(
      ({ banData }) => (banData ? setBan(banData) : dispatch(toggleIsBanned(false))),
      () => {
        retry = setTimeout(() => setQuestion((last) => last + 1), RETRY_DELAY);
      },
    );
    return () => clearTimeout(retry);
  }, [dispatch, question]);
  return { ban, askAgain };
};

export function BannedScreen() {
  const { ban, askAgain } = useBan();
  return (
    <GateBackground>
      <AppStateHandler onAppResume={askAgain} />
      {ban ? (
        <DialogLayer>
          <BanDialog ban={ban} />
        </DialogLayer>
      ) : (
        <LoadingContainer />
      )}
      <LogoutHandler />
      <QueuedError />
    </GateBackground>
  );
}
