/** Further than anybody goes with the tab key through a modal, so that its opener is still known. */
const LENGTH = 200;
/** What had the keyboard's focus, the latest last. */
const trail: HTMLElement[] = [];

document.addEventListener('focusin', ({ target }) => {
  if (target instanceof HTMLElement) trail.push(target);
  if (trail.length > LENGTH) trail.shift();
});

const canBeReached = (element: HTMLElement) => element.isConnected && !element.closest('[inert]');

/** Only then is it clear what has come, gone or been covered. */
const afterDrawing = (act: () => void) => void setTimeout(act);

/** To where the keyboard was in it before, else to its beginning. */
export const enter = (element: HTMLElement) =>
  afterDrawing(() => {
    if (element.contains(document.activeElement) || !canBeReached(element)) return;
    element.style.outline = 'none';
    const last = trail.findLast((each) => element.contains(each) && canBeReached(each));
    (last ?? element).focus({ preventScroll: true });
  });

/** When what had the focus has gone, the keyboard goes on where it was before. */
export const goBackToFocus = () =>
  afterDrawing(() => {
    const { activeElement } = document;
    // The browser takes the focus from what is covered only when it draws next.
    const isLost = activeElement === document.body || activeElement?.closest('[inert]');
    if (isLost) trail.findLast(canBeReached)?.focus({ preventScroll: true });
  });
