import { useEffect, useEffectEvent } from 'react';
import { clearBan, serverNow, useLoad } from '../../core';
import { AppStateHandler, LoadingContainer } from '../../ui';
import { getBanStatus } from '../api';
import { LogoutHandler } from '../LogoutHandler';
import { BanDialog } from './BanDialog';
import { DialogLayer, QueuedError } from './DialogLayer';
import { GateBackground } from './GateBackground';

const RETRY_DELAY = 5000;
/** No timer runs longer. */
const LONGEST_DELAY = 2 ** 31 - 1;

/** Asked again when the ban runs out, and on every return to the game, since it may have been lifted or changed. */
const useBan = () => {
  const { answer, hasFailed, loadAgain } = useLoad('ban', {
    request: getBanStatus,
    onAnswer: ({ banData }) => banData || clearBan(),
  });
  const ban = answer?.banData;
  const retry = useEffectEvent(loadAgain);
  useEffect(() => {
    if (!hasFailed && !ban) return;
    const rest = ban && !hasFailed ? Date.parse(ban.expiresAt) - serverNow() : 0;
    const timeout = setTimeout(() => retry(), Math.min(LONGEST_DELAY, Math.max(RETRY_DELAY, rest || 0)));
    return () => clearTimeout(timeout);
  }, [hasFailed, ban]);
  return { ban, askAgain: loadAgain };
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
