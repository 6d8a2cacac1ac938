import type { ChannelMessage } from '../../protocol';
import type { MBKTesselClient } from './client';
import { completeEvent, isWholeEvent } from './completeEvent';

type Handler<Data = never> = (data: Data) => void;

/** A channel as its listeners see it: the events it brings with what they carry, and the whispers it takes. */
export interface Channel<Events, Whispers extends string = string> {
  readonly name: string;
  listen<Name extends Extract<keyof Events, string>>(
    event: Name,
    handler: Handler<Events[Name]>,
  ): Channel<Events, Whispers>;
  remove<Name extends Extract<keyof Events, string>>(
    event: Name,
    handler: Handler<Events[Name]>,
  ): Channel<Events, Whispers>;
  whisper(type: Whispers, data?: unknown): Channel<Events, Whispers>;
  listenForWhisper(type: Whispers, handler: Handler): Channel<Events, Whispers>;
  removeWhisper(type: Whispers, handler: Handler): Channel<Events, Whispers>;
  /** Joins the channel until the returned function is called; it is left when nobody holds it any more. */
  hold(): () => void;
}

/** Any number of handlers for each name. */
class Handlers {
  private readonly byName = new Map<string, Set<Handler>>();

  add(name: string, handler: Handler) {
    this.byName.set(name, (this.byName.get(name) ?? new Set()).add(handler));
  }

  remove(name: string, handler: Handler) {
    this.byName.get(name)?.delete(handler);
  }

  call(name: string, data: unknown) {
    // The name of an event tells the type of its data. The copy allows a handler to remove others.
    [...(this.byName.get(name) ?? [])].forEach((handler) => handler(data as never));
  }
}

export class MBKTesselChannel {
  private readonly events = new Handlers();
  private readonly whispers = new Handlers();
  private holders = 0;

  /** The full name, prefix included. */
  constructor(
    private readonly client: MBKTesselClient,
    readonly name: string,
  ) {}

  hold() {
    this.holders++;
    return () => {
      if (--this.holders === 0) this.client.leave(this.name);
    };
  }

  listen(event: string, handler: Handler) {
    this.events.add(event, handler);
    return this;
  }

  remove(event: string, handler: Handler) {
    this.events.remove(event, handler);
    return this;
  }

  listenForWhisper(type: string, handler: Handler) {
    this.whispers.add(type, handler);
    return this;
  }

  removeWhisper(type: string, handler: Handler) {
    this.whispers.remove(type, handler);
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
    if (event === 'whisper') this.whispers.call(type ?? '', data);
    else if (event) this.hear(event.replace(namespace, ''), data);
  }

  private hear(event: string, data: unknown) {
    if (isWholeEvent(event, data)) this.events.call(event, completeEvent(event, data));
  }

  private listenOnce(type: string, callback: Handler) {
    const listener: Handler = (data) => {
      this.removeWhisper(type, listener);
      callback(data);
    };
    this.listenForWhisper(type, listener);
  }
}
