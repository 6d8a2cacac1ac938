import type { Brontel as PhoneClient, Event, GameConfiguration } from './publisherEvents';
import { recordCall } from './standIn';

export type { Event, GameConfiguration };

export const getModuleVersion = () => 'browser';

export class Brontel implements Pick<PhoneClient, 'start' | 'send' | 'stop'> {
  constructor(
    _configuration: GameConfiguration,
    private readonly userId: string,
    private readonly sessionId: string,
  ) {}

  start(level: number) {
    recordCall('publisherEvents', 'start', this.userId, this.sessionId, level);
  }

  send(event: Event, onSuccess?: () => void, _onError?: (error: unknown) => void) {
    recordCall('publisherEvents', 'send', event);
    if (onSuccess) queueMicrotask(onSuccess);
  }

  stop() {
    recordCall('publisherEvents', 'stop', this.sessionId);
  }
}
