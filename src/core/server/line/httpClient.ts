import axios from 'axios';

/** For a server that does not answer although the line is open. */
export const TIMEOUT = 15_000;

/** The one client of the game server; `setUpHttp` gives it its address and rules. */
export const http = axios.create({ timeout: TIMEOUT, timeoutErrorMessage: 'Network Error' });
