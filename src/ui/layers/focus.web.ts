/** What had the keyboard's focus and is still there, the latest last. */
const trail = new Set<HTMLElement>();

document.addEventListener('focusin', ({ target }) => {
  trail.forEach((each) => each.isConnected || trail.delete(each));
  if (!(target instanceof HTMLElement)) return;
  trail.delete(target);
  trail.add(target);
});

const findLast = (suits: (element: HTMLElement) => boolean) => [...trail].findLast(suits);

const canBeReached = (element: HTMLElement) => element.isConnected && !element.closest('[inert]');

/** Only then is it clear what has come, gone or been covered. */
const afterDrawing = (act: () => void) => void setTimeout(act);

/** To where the keyboard was in it before, else to its beginning. */
export const enter = (element: HTMLElement) =>
  afterDrawing(() => {
    if (element.contains(document.activeElement) || !canBeReached(element)) return;
    element.style.outline = 'none';
    const last = findLast((each) => element.contains(each) && canBeReached(each));
    (last ?? element).focus({ preventScroll: true });
  });

/** When what had the focus has gone, the keyboard goes on where it was before. */
export const goBackToFocus = () =>
  afterDrawing(() => {
    const { activeElement } = document;
    // The browser takes the focus from what is covered only when it draws next.
    const isLost = activeElement === document.body || activeElement?.closest('[inert]');
    if (isLost) findLast(canBeReached)?.focus({ preventScroll: true });
  });
