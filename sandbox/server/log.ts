/** What came in, for tests to read. Tokens and secrets never get here. */
export interface LoggedRequest {
  method: string;
  path: string;
  body: unknown;
  status: number; // 0: without an answer so far
  player: number; // 0: nobody signed in
}
export interface LoggedMessage {
  player: number;
  kind: 'subscribe' | 'unsubscribe' | 'whisper';
  channel: string;
  type?: string;
}

const KEPT = 2000;
const SECRET = /token/i;

export class Log {
  private readonly requests: LoggedRequest[] = [];
  private readonly messages: LoggedMessage[] = [];

  entries(): { requests: LoggedRequest[]; messages: LoggedMessage[] } {
    return { requests: this.requests, messages: this.messages };
  }

  /** Stands there as soon as it has come in: one that is answered late is no part of what came after it. */
  request(entry: Omit<LoggedRequest, 'status'>): LoggedRequest {
    const logged = { ...entry, body: withoutSecrets(entry.body), status: 0 };
    this.requests.push(logged);
    if (this.requests.length > KEPT) this.requests.shift();
    return logged;
  }

  message(entry: LoggedMessage): void {
    this.messages.push(entry);
    if (this.messages.length > KEPT) this.messages.shift();
  }

  clear(): void {
    this.requests.length = 0;
    this.messages.length = 0;
  }
}

function withoutSecrets(body: unknown): unknown {
  if (typeof body !== 'object' || body === null) return body;
  return Object.fromEntries(Object.entries(body).map(([key, value]) => [key, SECRET.test(key) ? '(hidden)' : value]));
}
