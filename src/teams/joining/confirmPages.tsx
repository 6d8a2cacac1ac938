import { useAppSelector } from '../../core';
import { SlidingPage } from '../../ui';
import { ConfirmTransferPage } from './ConfirmTransferPage';
import { useApplyTeamHandler } from './useApplyTeamHandler';
import { useJoinTeamHandler } from './useJoinTeamHandler';

function ConfirmTransfer() {
  const { onJoin, isLoading } = useJoinTeamHandler();
  return <ConfirmTransferPage title="TRANSFER TO NEW TEAM?" onContinue={onJoin} isLoading={isLoading} />;
}

function ConfirmApply() {
  const { onApply, isLoading } = useApplyTeamHandler();
  return <ConfirmTransferPage title="APPLY TO JOIN NEW TEAM?" isRequest onContinue={onApply} isLoading={isLoading} />;
}

export function TeamProfileConfirmTransfer() {
  const isOpen = useAppSelector(({ teamProfile }) => teamProfile.confirmTransfer);
  return <SlidingPage subject={isOpen}>{() => <ConfirmTransfer />}</SlidingPage>;
}

export function TeamProfileConfirmApply() {
  const isOpen = useAppSelector(({ teamProfile }) => teamProfile.confirmApply);
  return <SlidingPage subject={isOpen}>{() => <ConfirmApply />}</SlidingPage>;
}
