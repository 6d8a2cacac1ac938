import { useEffect, useEffectEvent } from 'react';
import { clearBan, useLoad } from '../../core';
import { AppStateHandler, LoadingContainer } from '../../ui';
import { getBanStatus } from '../api';
import { LogoutHandler } from '../LogoutHandler';
import { BanDialog } from './BanDialog';
import { DialogLayer, QueuedError } from './DialogLayer';
import { GateBackground } from './GateBackground';

const RETRY_DELAY = 5000;

/** Asked again on every return to the game, since a ban may have been lifted or changed. */
const useBan = () => {
  const { answer, hasFailed, loadAgain } = useLoad('ban', {
    request: getBanStatus,
    onAnswer: ({ banData }) => banData || clearBan(),
  });
  const retry = useEffectEvent(loadAgain);
  useEffect(() => {
    if (!hasFailed) return;
    const timeout = setTimeout(() => retry(), RETRY_DELAY);
    return () => clearTimeout(timeout);
  }, [hasFailed]);
  return { ban: answer?.banData, askAgain: loadAgain };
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
