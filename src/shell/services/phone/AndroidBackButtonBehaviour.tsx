import { NavigationContainerRefContext } from '@react-navigation/native';
import { use } from 'react';
import { addModal, dispatch, ModalTypes } from '../../../core';
import { AndroidBackPressEventCatcher } from '../../../ui';

/** What the back button does when nothing on the screen answers it; the last step out of the game is asked about. */
export function AndroidBackButtonBehaviour() {
  const screens = use(NavigationContainerRefContext);
  const goBack = () => {
    if (screens?.canGoBack()) screens.goBack();
    else dispatch(addModal({ type: ModalTypes.ExitApp }));
  };
  return <AndroidBackPressEventCatcher onAndroidBackPress={goBack} />;
}
