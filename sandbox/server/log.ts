/** What clients have sent, for tests to read. Tokens are hidden. */
export interface LoggedRequest {
  method: string;
  path: string;
  body: unknown;
  status: number; // 0: not answered
  player: number; // 0: not signed in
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

  /** Logs a request as soon as it arrives, so that the log keeps their order. Its status is added with the answer. */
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
