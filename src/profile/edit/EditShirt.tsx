import { View } from 'react-native';
import { createStyles } from '../../core';
import { ShirtGenerator } from '../../emblems';
import { useRenewModal } from '../../frame';
import { ProfilePage } from '../ProfilePage';

export function EditShirt() {
  const styles = useStyles();
  const renewProfile = useRenewModal();
  return (
    <ProfilePage flag="editShirt">
      {() => (
        <View style={styles.page}>
          <ShirtGenerator onSave={renewProfile} />
        </View>
      )}
    </ProfilePage>
  );
}

const useStyles = createStyles(({ MODAL_HEADER_BAR_HEIGHT }) => ({
  page: { flex: 1, width: '100%', paddingTop: MODAL_HEADER_BAR_HEIGHT },
}));
