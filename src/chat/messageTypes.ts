import { MessageTypes } from '../protocol';

export const isWritten = ({ type }: { type: number }) =>
  type === MessageTypes.WRITTEN || type === MessageTypes.IMPORTANT;

/** Whether the captain addresses the whole team; such messages are always on the left. */
export const isForAll = (type: number, { hasCaptainTag, isPinned }: { hasCaptainTag: boolean; isPinned: boolean }) =>
  isPinned || (hasCaptainTag && type === MessageTypes.IMPORTANT);
