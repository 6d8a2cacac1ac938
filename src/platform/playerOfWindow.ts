const KEY = 'hoopvale.player';

/**
 * The name in the page's `?player=…`, so that two windows of one browser can be two players. The window remembers it,
 * since moving within the game may drop the query.
 */
const readPlayer = () => {
  const named = new URLSearchParams(window.location.search).get('player');
  if (named !== null) window.sessionStorage.setItem(KEY, named);
  return named ?? window.sessionStorage.getItem(KEY) ?? '';
};

export const playerOfWindow = readPlayer();

/** Under which name this window's player finds a stored key again. */
export const ownName = (key: string) => (playerOfWindow ? `${playerOfWindow}:${key}` : key);
