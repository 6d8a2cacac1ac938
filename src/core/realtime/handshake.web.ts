/** A browser cannot set headers on a WebSocket. */
export const handshake = (token: string) => ({ auth: { token } });
