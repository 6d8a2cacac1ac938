/** A phone has no page: its build names the server. */
export const pageOrigin: string = '';
