import { NavigationContainerRefContext } from '@react-navigation/native';
import { use } from 'react';
import { ModalTypes, openModal } from '../../../core';
import { AndroidBackPressEventCatcher } from '../../../ui';

/** The default action of the back button. Leaving the game needs a confirmation. */
export function AndroidBackButtonBehaviour() {
  const screens = use(NavigationContainerRefContext);
  const goBack = () => {
    if (screens?.canGoBack()) screens.goBack();
    else openModal({ type: ModalTypes.ExitApp });
  };
  return <AndroidBackPressEventCatcher onAndroidBackPress={goBack} />;
}
