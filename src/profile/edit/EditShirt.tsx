import { View } from 'react-native';
import { createStyles, useAppSelector } from '../../core';
import { ShirtGenerator } from '../../emblems';
import { SlidingPage } from '../../ui';

export function EditShirt() {
  const styles = useStyles();
  const isOpen = useAppSelector(({ playerProfile }) => playerProfile.editShirt);
  return (
    <SlidingPage subject={isOpen}>
      {() => (
        <View style={styles.page}>
          <ShirtGenerator />
        </View>
      )}
    </SlidingPage>
  );
}

const useStyles = createStyles(({ MODAL_HEADER_BAR_HEIGHT }) => ({
  page: { flex: 1, width: '100%', paddingTop: MODAL_HEADER_BAR_HEIGHT },
}));
