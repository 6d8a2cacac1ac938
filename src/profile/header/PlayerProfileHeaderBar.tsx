import { dispatch, readState, useAppSelector } from '../../core';
import { PagesBar, useCloseModal } from '../../frame';
import { hasWayBack, innermostPage, pageTitle } from '../pages';

/** Goes back from the profile's pages, or closes the profile. */
export function PlayerProfileHeaderBar() {
  const title = useAppSelector(pageTitle);
  const hasBackButton = useAppSelector(hasWayBack);
  const close = useCloseModal();
  const goBack = () => {
    const page = innermostPage(readState());
    if (page) dispatch(page.close);
    else close();
  };
  return <PagesBar title={title} hasBackButton={hasBackButton} goBack={goBack} onClose={close} />;
}
