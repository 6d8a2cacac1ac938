import type { MatchChannelEvents, TeamChannelEvents, TrainingChannelEvents, UserChannelEvents } from '../../protocol';
import { type Blank, complete, ifThere } from '../utilities/complete';

const MESSAGE = { user: null } as const;

const BLANKS: Blank<UserChannelEvents & TeamChannelEvents & TrainingChannelEvents & MatchChannelEvents> = {
  UserEventCreated: { userEvent: { rewards: [] } },
  UserNoticeCreated: { userNotice: { details: ifThere({ rewards: [] }) }, hardCurrency: null },
  TeamChatMessagePosted: { message: MESSAGE },
  TeamChatMessagePinToggled: { message: ifThere(MESSAGE, null) },
  MatchPlayFinished: { throws: [{ points: [] }] },
};

const blankOf = new Map<string, unknown>(Object.entries(BLANKS));

/** What an event carries, with all that may have been left out. */
export const completeEvent = (event: string, data: unknown) => complete(data, blankOf.get(event));
