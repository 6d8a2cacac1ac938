import { dispatch, setTeamProfileSettingsCaptainTooltip, useAppSelector } from '../../core';
import { PagesBar, useCloseModal } from '../../frame';
import { useHasCaptainTooltip } from '../captainRule';
import { innermostTeamPage } from './pages';

/** Goes back from the profile's pages, or closes the profile. */
export function TeamProfileHeaderBar() {
  const page = useAppSelector(innermostTeamPage);
  const hasTooltip = useHasCaptainTooltip();
  const close = useCloseModal();
  const goBack = () => {
    if (hasTooltip) dispatch(setTeamProfileSettingsCaptainTooltip(false));
    else if (page) dispatch(page.toggle(false));
    else close();
  };
  return <PagesBar title={page?.title ?? 'Team'} hasBackButton={Boolean(page)} goBack={goBack} onClose={close} />;
}
