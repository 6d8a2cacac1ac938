import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { addModal, dispatch, ModalTypes } from '../../../core';
import { onBackPress } from '../../../platform/backButton';

/** What the back button does when nothing on the screen answers it; the last step out of the game is asked about. */
export function AndroidBackButtonBehaviour() {
  const screens = use(NavigationContainerRefContext);
  useEffect(
    () =>
      onBackPress(() => {
        if (screens?.canGoBack()) screens.goBack();
        else dispatch(addModal({ type: ModalTypes.ExitApp }));
        return true;
      }),
    [screens],
  );
  return null;
}
