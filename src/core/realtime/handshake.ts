/** How a connection names its player. */
export const handshake = (token: string) => ({ extraHeaders: { Authorization: `Bearer ${token}` } });
