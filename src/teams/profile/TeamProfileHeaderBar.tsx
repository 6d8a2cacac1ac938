import { View } from 'react-native';
import { createStyles, dispatch, setTeamProfileSettingsCaptainTooltip, useAppSelector } from '../../core';
import { ModalHeaderBar, useCloseModal } from '../../frame';
import { AndroidBackPressEventCatcher } from '../../ui';
import { useHasCaptainTooltip } from '../captainRule';
import { openPage } from './pages';

/** Goes back from the profile's pages, or closes the profile. */
export function TeamProfileHeaderBar() {
  const styles = useStyles();
  const page = useAppSelector(openPage);
  const hasTooltip = useHasCaptainTooltip();

  const close = useCloseModal();
  const goBack = () => {
    if (hasTooltip) dispatch(setTeamProfileSettingsCaptainTooltip(false));
    else if (page) dispatch(page.toggle(false));
    else close();
  };

  return (
    <View style={styles.place}>
      <AndroidBackPressEventCatcher onAndroidBackPress={goBack} />
      <ModalHeaderBar
        title={page?.title ?? 'Team'}
        hasBackButton={Boolean(page)}
        onBackPress={goBack}
        onClose={close}
      />
    </View>
  );
}

const useStyles = createStyles(() => ({ place: { position: 'absolute', top: 0, right: 0, left: 0, zIndex: 2 } }));
