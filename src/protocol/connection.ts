import type { Id } from './values';

/** What clients whisper to each other on a channel, and what the server announces there. */
export interface ChannelMessage {
  event: string; // "whisper", or the event's name behind its namespace
  type?: string; // of a whisper
  data?: unknown;
}

/** Questions to the server by command; each is answered by a list of user ids. */
export interface RemoteCalls {
  getOnlineUsers: Id[];
  getOnlineTeamUsers: Id;
}

/** Socket.IO events from the client; channels go by their full names. */
export interface ClientMessages {
  '/keepalive': () => void;
  '/channel/subscribe': (message: { channels: string[] }) => void;
  '/channel/unsubscribe': (message: { channels: string[] }) => void;
  '/channel/rpc': (call: { id: number; command: keyof RemoteCalls; data: RemoteCalls[keyof RemoteCalls] }) => void;
  '/channel/whisper': (message: { channel: string; data: ChannelMessage }) => void;
  '/channel/online/user': (question: { channel: string; data: unknown }) => void;
  '/channel/online/team': (question: { channel: string; data: unknown }) => void;
}

/** Socket.IO events from the server. */
export interface ServerMessages {
  '/ready': () => void;
  '/error': (error: { retry?: boolean | 'later' }) => void;
  '/channel/rpc': (answer: { id: number; err?: string | null; data?: (Id | string)[] | null }) => void; // ids may come as texts
  '/channel/message': (message: { channel: string; data: ChannelMessage }) => void;
}
