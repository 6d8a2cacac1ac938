/** What a message is, by its `type`. */
export const MessageTypes = {
  Written: 1,
  Joined: 2,
  Left: 3,
  /** Not shown in the list. */
  Unseen: 4,
  NewCaptain: 5,
  KickedOut: 6,
  KickedOutInactive: 7,
  Important: 8,
  AcademyFinished: 10,
  NationalityChanged: 11,
  DetailsChanged: 12,
  KitChanged: 13,
  Transferred: 20,
  Merged: 21,
} as const;

export const isWritten = ({ type }: { type: number }) =>
  type === MessageTypes.Written || type === MessageTypes.Important;

/** Whether the captain addresses the whole team; such messages are always on the left. */
export const isForAll = (type: number, { hasCaptainTag, isPinned }: { hasCaptainTag: boolean; isPinned: boolean }) =>
  isPinned || (hasCaptainTag && type === MessageTypes.Important);
