import { View } from 'react-native';
import { createStyles } from '../../core';
import { ShirtGenerator } from '../../emblems';
import { ProfilePage } from '../ProfilePage';

export function EditShirt() {
  const styles = useStyles();
  return (
    <ProfilePage flag="editShirt">
      {() => (
        <View style={styles.page}>
          <ShirtGenerator />
        </View>
      )}
    </ProfilePage>
  );
}

const useStyles = createStyles(({ MODAL_HEADER_BAR_HEIGHT }) => ({
  page: { flex: 1, width: '100%', paddingTop: MODAL_HEADER_BAR_HEIGHT },
}));
