import { requireOptionalNativeModule } from 'expo';
import { logOnce } from './log';

export interface GameConfiguration {
  apiKey: string;
  sharedSecret: string;
}

export interface Event {
  name: string;
  fields: Record<string, string>;
}

/** The publisher's SDK in the app's native part; a session is identified by its id. */
interface Bridge {
  getModuleVersion: () => string;
  start: (configuration: GameConfiguration, userId: string, sessionId: string, level: number) => void;
  /** Resolves when the event is delivered. */
  send: (sessionId: string, name: string, fields: Record<string, string>) => Promise<void>;
  stop: (sessionId: string) => void;
}

const bridge = requireOptionalNativeModule<Bridge>('Brontel');

export const getModuleVersion = (): string => bridge?.getModuleVersion() ?? '';

export class Brontel {
  constructor(
    private readonly configuration: GameConfiguration,
    private readonly userId: string,
    private readonly sessionId: string,
  ) {}

  start(level: number): void {
    if (!bridge) logOnce('Brontel is off: this installation was built without it.');
    bridge?.start(this.configuration, this.userId, this.sessionId, level);
  }

  send({ name, fields }: Event, onSuccess?: () => void, onError?: (error: unknown) => void): void {
    if (bridge) bridge.send(this.sessionId, name, fields).then(onSuccess, onError ?? (() => undefined));
    else onError?.(new Error('Brontel is off'));
  }

  stop(): void {
    bridge?.stop(this.sessionId);
  }
}
