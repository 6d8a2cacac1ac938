import { View } from 'react-native';
import { createStyles, ModalTypes, readState, removeModalByType, useAppDispatch, useAppSelector } from '../../core';
import { ModalHeaderBar } from '../../frame';
import { AndroidBackPressEventCatcher } from '../../ui';
import { hasWayBack, innermostPage, pageTitle } from '../pages';

const CLOSE = removeModalByType(ModalTypes.PlayerProfile);

/** The way back from the profile's pages, and out of it. */
export function PlayerProfileHeaderBar() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const title = useAppSelector(pageTitle);
  const hasBackButton = useAppSelector(hasWayBack);

  const goBack = () => dispatch(innermostPage(readState())?.close ?? CLOSE);

  return (
    <View style={styles.place}>
      <AndroidBackPressEventCatcher onAndroidBackPress={goBack} />
      <ModalHeaderBar
        title={title}
        hasBackButton={hasBackButton}
        onBackPress={goBack}
        onClose={() => dispatch(CLOSE)}
      />
    </View>
  );
}

const useStyles = createStyles(() => ({ place: { position: 'absolute', top: 0, right: 0, left: 0, zIndex: 2 } }));
