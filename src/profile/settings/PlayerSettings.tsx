import { View } from 'react-native';
import {
  canLinkAccount,
  createStyles,
  dispatch,
  ModalTypes,
  openModal,
  toggleForceLogout,
  useAppSelector,
  ZENDESK_URL,
} from '../../core';
import { SettingsBarButtonLayout } from '../../frame';
import { AnimatedAlert, AppInfo } from '../../ui';
import { togglePlayerProfileLanguageList, togglePlayerProfileLegal } from '../playerProfile.slice';
import { ProfilePage } from '../ProfilePage';
import { EditAccount } from './EditAccount';
import { SettingBar, SettingLink, SettingSite } from './SettingInfo';
import { SettingsPageContent } from './SettingsPageContent';

function ChangeLanguage() {
  return (
    <SettingBar type="LANGUAGE">
      <SettingsBarButtonLayout info="CHANGE" onPress={() => dispatch(togglePlayerProfileLanguageList(true))} />
    </SettingBar>
  );
}

/** From this level on, guests are offered to connect their account. */
const CONNECT_LEVEL = 4;

function ConnectAccount() {
  const styles = useStyles();
  const isOffered = useAppSelector((state) => canLinkAccount(state) && state.userAccount.academyLevel >= CONNECT_LEVEL);
  if (!isOffered) return null;
  return (
    <SettingBar type="CONNECT_ACCOUNT">
      <View>
        <SettingsBarButtonLayout info="CONNECT" onPress={() => openModal({ type: ModalTypes.GuestLoginSync })} />
        <AnimatedAlert propStyles={styles.alert} />
      </View>
    </SettingBar>
  );
}

function ExitAccount() {
  const isLeaving = useAppSelector(({ navigation }) => navigation.forceLogout);
  return (
    <SettingBar type="EXIT">
      <SettingsBarButtonLayout info="LOG OUT" isLoading={isLeaving} onPress={() => dispatch(toggleForceLogout(true))} />
    </SettingBar>
  );
}

function Settings() {
  return (
    <>
      <SettingsPageContent>
        <EditAccount />
        <ChangeLanguage />
        <ConnectAccount />
        <ExitAccount />
        <SettingLink type="LEGAL" onPress={() => dispatch(togglePlayerProfileLegal(true))} />
        <SettingSite type="HELP" url={ZENDESK_URL} />
      </SettingsPageContent>
      <AppInfo />
    </>
  );
}

export function PlayerSettings() {
  return <ProfilePage flag="playerSettings">{() => <Settings />}</ProfilePage>;
}

const useStyles = createStyles(({ vspt }) => ({
  alert: { position: 'absolute', top: -vspt(4), right: -vspt(4), height: vspt(9) },
}));
