import { View } from 'react-native';
import { createStyles, dispatch, useAppSelector, usePlayerUsername, useScale } from '../../core';
import { UserAvatar } from '../../emblems';
import { SettingsBarButtonLayout, SettingsBarLayout } from '../../frame';
import { FitText } from '../../ui';
import { togglePlayerProfileEditProfile } from '../playerProfile.slice';
import { UserId } from './UserId';

function AvatarSettingInfo() {
  const styles = useStyles();
  const { vspt } = useScale();
  const avatar = useAppSelector(({ userProfile }) => userProfile.userAvatar);
  const name = usePlayerUsername();
  return (
    <View style={styles.account}>
      <UserAvatar avatar={avatar} height={vspt(18)} />
      <View style={styles.details}>
        <FitText style={styles.name}>{name}</FitText>
        <UserId textStyle={styles.id} />
      </View>
    </View>
  );
}

/** The player's own entry on the settings page. */
export function EditAccount() {
  return (
    <SettingsBarLayout>
      <AvatarSettingInfo />
      <SettingsBarButtonLayout info="EDIT" onPress={() => dispatch(togglePlayerProfileEditProfile(true))} />
    </SettingsBarLayout>
  );
}

const useStyles = createStyles(({ hspt, text }) => ({
  account: { flex: 1, flexDirection: 'row', alignItems: 'center', marginLeft: hspt(18) },
  details: { flex: 1, marginHorizontal: hspt(18) },
  name: text.h7small,
  id: text.h8,
}));
