import type { ChannelMessage } from '../../protocol';
import type { MBKTesselClient } from './client';

type Handler<Data = never> = (data: Data) => void;

/** A channel as its listeners see it: the events it brings with what they carry, and the whispers it takes. */
export interface Channel<Events, Whispers extends string = string> {
  readonly name: string;
  listen<Name extends Extract<keyof Events, string>>(
    event: Name,
    handler: Handler<Events[Name]>,
  ): Channel<Events, Whispers>;
  remove(event: Extract<keyof Events, string>): Channel<Events, Whispers>;
  whisper(type: Whispers, data?: unknown): Channel<Events, Whispers>;
  listenForWhisper(type: Whispers, handler: Handler): Channel<Events, Whispers>;
  removeWhisper(type: Whispers): Channel<Events, Whispers>;
}

export class MBKTesselChannel {
  private readonly events = new Map<string, Handler>();
  private readonly whispers = new Map<string, Handler>();

  /** The full name, prefix included. */
  constructor(
    private readonly client: MBKTesselClient,
    readonly name: string,
  ) {}

  /** One handler for each event: a later one takes its place. */
  listen(event: string, handler: Handler) {
    this.events.set(event, handler);
    return this;
  }

  listenForWhisper(type: string, handler: Handler) {
    this.whispers.set(type, handler);
    return this;
  }

  whisper(type: string, data?: unknown) {
    this.client.emit('/channel/whisper', { channel: this.name, data: { event: 'whisper', type, data } });
    return this;
  }

  isUserOnline(data: unknown, callback: Handler) {
    this.listenOnce('OnlineUser', callback);
    this.client.emit('/channel/online/user', { channel: this.name, data });
  }

  getTeamMembers(data: unknown, callback: Handler) {
    this.listenOnce('OnlineTeam', callback);
    this.client.emit('/channel/online/team', { channel: this.name, data });
  }

  _process(namespace: string, { event, type, data }: ChannelMessage) {
    if (!event) return;
    const handler = event === 'whisper' ? this.whispers.get(type ?? '') : this.events.get(event.replace(namespace, ''));
    // Whoever registered the handler knows by the event's name what it carries.
    handler?.(data as never);
  }

  remove(event: string) {
    this.events.delete(event);
    return this;
  }

  removeWhisper(type: string) {
    this.whispers.delete(type);
    return this;
  }

  private listenOnce(type: string, callback: Handler) {
    this.listenForWhisper(type, (data) => {
      this.removeWhisper(type);
      callback(data);
    });
  }
}
