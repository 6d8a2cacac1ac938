/** Identifies the player to the server. */
export const handshake = (token: string) => ({ extraHeaders: { Authorization: `Bearer ${token}` } });
