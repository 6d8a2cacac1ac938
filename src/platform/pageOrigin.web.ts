/** The server that serves the page is also the game server, unless the build names another. */
export const pageOrigin = window.location.origin;
