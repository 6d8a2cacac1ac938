import { View } from 'react-native';
import { createStyles, dispatch, readState, useAppSelector } from '../../core';
import { ModalHeaderBar, useCloseModal } from '../../frame';
import { AndroidBackPressEventCatcher } from '../../ui';
import { hasWayBack, innermostPage, pageTitle } from '../pages';

/** Goes back from the profile's pages, or closes the profile. */
export function PlayerProfileHeaderBar() {
  const styles = useStyles();
  const title = useAppSelector(pageTitle);
  const hasBackButton = useAppSelector(hasWayBack);

  const close = useCloseModal();
  const goBack = () => {
    const page = innermostPage(readState());
    if (page) dispatch(page.close);
    else close();
  };

  return (
    <View style={styles.place}>
      <AndroidBackPressEventCatcher onAndroidBackPress={goBack} />
      <ModalHeaderBar title={title} hasBackButton={hasBackButton} onBackPress={goBack} onClose={close} />
    </View>
  );
}

const useStyles = createStyles(() => ({ place: { position: 'absolute', top: 0, right: 0, left: 0, zIndex: 2 } }));
