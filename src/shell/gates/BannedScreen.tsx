import { useEffect, useEffectEvent } from 'react';
import { clearBan, createStyles, serverNow, useLoad } from '../../core';
import {
  CommonModalContainer,
  CommonModalFooterContainer,
  CommonModalHeader,
  LoadFailure,
  type LoadFailureProps,
} from '../../frame';
import type { BanData } from '../../protocol';
import { LoadingContainer } from '../../ui';
import { getBanStatus } from '../api';
import { LogoutHandler } from '../LogoutHandler';
import { BanDialog, ModalActions, PERMANENT } from './BanDialog';
import { DialogLayer, QueuedError } from './DialogLayer';
import { GateBackground } from './GateBackground';

const SHORTEST_DELAY = 5000;
/** The longest delay of `setTimeout`. */
const LONGEST_DELAY = 2 ** 31 - 1;

/** The time until the ban expires. If the server still reports it then, the delay doubles each time. */
const delayOf = ({ type, expiresAt }: BanData) => {
  const rest = Math.abs(Date.parse(expiresAt) - serverNow());
  return type === PERMANENT || Number.isNaN(rest) ? Infinity : Math.max(SHORTEST_DELAY, rest);
};

/** Loads the ban again when it expires and on every return to the game, since it may have been lifted or changed. */
const useBan = () => {
  const load = useLoad('ban', { request: getBanStatus, onAnswer: ({ banData }) => banData || clearBan() });
  const { answer, isAsking, loadAgain } = load;
  const ban = answer?.banData;
  const retry = useEffectEvent(loadAgain);
  useEffect(() => {
    if (!ban || isAsking) return;
    const timeout = setTimeout(() => retry(), Math.min(LONGEST_DELAY, delayOf(ban)));
    return () => clearTimeout(timeout);
  }, [ban, isAsking]);
  return { ...load, ban };
};

/** Offers a retry and a log-out when the ban cannot be loaded. */
function UnknownBan(failure: LoadFailureProps) {
  const styles = useStyles();
  return (
    <CommonModalContainer floor="modal_floor">
      <CommonModalHeader title="ERROR" mood="warning" />
      <CommonModalFooterContainer propStyles={styles.footer}>
        <LoadFailure {...failure} />
        <ModalActions />
      </CommonModalFooterContainer>
    </CommonModalContainer>
  );
}

export function BannedScreen() {
  const { ban, failure, loadAgain } = useBan();
  return (
    <GateBackground>
      {ban || failure ? (
        <DialogLayer>
          {ban ? <BanDialog ban={ban} /> : <UnknownBan reason={failure?.reason} onRetry={loadAgain} />}
        </DialogLayer>
      ) : (
        <LoadingContainer />
      )}
      <LogoutHandler />
      <QueuedError />
    </GateBackground>
  );
}

const useStyles = createStyles(({ vspt }) => ({ footer: { height: 'auto', paddingBottom: vspt(12) } }));
