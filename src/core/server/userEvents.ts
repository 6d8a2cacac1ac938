import { post } from './http';

/** The server lists an event until then, and pays what it brings. */
export const acknowledgeEvent = (eventId: number) => post('user/user-event', { eventId });

/** An event that pays nothing; unheard, it comes back with the next account. */
export const markEventRead = (eventId: number) => acknowledgeEvent(eventId).catch(() => undefined);
