import type { MatchChannelEvents, TeamChannelEvents, TrainingChannelEvents, UserChannelEvents } from '../../protocol';
import { type Blank, complete, ifThere } from '../utilities/complete';

const MESSAGE = { user: null, content: '' } as const;

type Events = UserChannelEvents & TeamChannelEvents & TrainingChannelEvents & MatchChannelEvents;

const BLANKS: Blank<Events> = {
  UserEventCreated: { userEvent: { rewards: [] } },
  UserNoticeCreated: { userNotice: { details: ifThere({ rewards: [] }) }, hardCurrency: null },
  TeamChatMessagePosted: { message: MESSAGE },
  TeamChatMessagePinToggled: { message: ifThere(MESSAGE, null) },
  MatchPlayFinished: { throws: [{ points: [] }] },
};

/** Without a player or an amount, a gain is ignored. */
const VITAL = {
  TrainingPossessionIncreased: ['userId', 'possession'],
  MatchPlayPossessionIncreased: ['playId', 'teamId', 'possession', 'user'],
} as const satisfies { [Event in keyof Events]?: readonly (keyof Events[Event])[] };
const vitalOf = new Map<string, readonly string[]>(Object.entries(VITAL));

export const isWholeEvent = (event: string, data: unknown) => {
  const carried: Partial<Record<string, unknown>> = { ...Object(data) };
  return (vitalOf.get(event) ?? []).every((key) => carried[key] != null);
};

const blankOf = new Map<string, unknown>(Object.entries(BLANKS));

/** Fills in what the server may have left out. */
export const completeEvent = (event: string, data: unknown) => complete(data, blankOf.get(event));
