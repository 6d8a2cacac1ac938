import { use, useLayoutEffect } from 'react';
import { OwnModal } from './ownModal';
import { closeInnerPage, openInnerPage } from './slices/modalSystem';
import { dispatch } from './state';
import { idsByTime } from './utilities/ids';

const nextId = idsByTime();

/** For a page or a dialog inside a modal or over a screen: a press knows on which of them it was made. */
export const useInnerPage = (isOpen = true) => {
  const modal = use(OwnModal);
  useLayoutEffect(() => {
    if (!isOpen) return undefined;
    const id = nextId();
    dispatch(openInnerPage({ id, modal }));
    return () => void dispatch(closeInnerPage(id));
  }, [isOpen, modal]);
};
