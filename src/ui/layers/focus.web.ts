/** Elements that had the focus and still exist, the latest last. */
const trail = new Set<HTMLElement>();

document.addEventListener('focusin', ({ target }) => {
  trail.forEach((each) => each.isConnected || trail.delete(each));
  if (!(target instanceof HTMLElement)) return;
  trail.delete(target);
  trail.add(target);
});

const findLast = (suits: (element: HTMLElement) => boolean) => [...trail].findLast(suits);

const canBeReached = (element: HTMLElement) => element.isConnected && !element.closest('[inert]');

/** Waits for the rendering: only then is it clear what was added, removed or covered. */
const afterDrawing = (act: () => void) => void setTimeout(act);

/** Moves the focus into the element: to where it was before, or to the beginning. */
export const enter = (element: HTMLElement) =>
  afterDrawing(() => {
    if (element.contains(document.activeElement) || !canBeReached(element)) return;
    element.style.outline = 'none';
    const last = findLast((each) => element.contains(each) && canBeReached(each));
    (last ?? element).focus({ preventScroll: true });
  });

/** If the focused element is gone or covered, returns the focus to the one before. */
export const goBackToFocus = () =>
  afterDrawing(() => {
    const { activeElement } = document;
    // A covered element keeps the focus until the browser's next frame.
    const isLost = activeElement === document.body || activeElement?.closest('[inert]');
    if (isLost) findLast(canBeReached)?.focus({ preventScroll: true });
  });
