import { appVersion, buildNumber } from '../../platform/device';
import { SOCKET_URL } from '../../platform/settings';
import { getAccessToken } from '../server/credentials';
import { client, type MBKTesselClient } from './client';
import { OnlinePresenceSystem } from './onlinePresence';

const resumePresence = () => OnlinePresenceSystem.onResume();

/** How the rest of the game opens and closes the realtime connection. */
export class TesselWS {
  /** Created at the first connection. */
  static Echo?: MBKTesselClient;
  private static closings = 0;

  /** Resolves when connecting has begun, not when the connection is ready. Without a signed-in player it does nothing. */
  static async connect() {
    const { closings } = this;
    const token = await getAccessToken().catch(() => null);
    if (!token) return;
    this.Echo ??= client.init({
      url: SOCKET_URL,
      game: 'hv',
      appVersion,
      buildNumber,
      auth: getAccessToken,
      eventsNamespace: 'App\\Events\\',
    });
    if (closings !== this.closings) return;
    this.setOnReady();
    void this.Echo.connect();
  }

  static setOnReady() {
    this.Echo?.onReady(resumePresence);
  }

  static disconnect() {
    this.closings++;
    this.Echo?.disconnect();
    OnlinePresenceSystem.onPause();
  }
}
