import { dispatch, openSite, PP_URL, setConsentMap, TOS_URL, useAppSelector } from '../../core';
import { SettingsBarLayout } from '../../frame';
import { getUserConsentMap, showConsentForm } from '../../platform/consent';
import { DeleteAccount } from '../deletion/DeleteAccount';
import { ProfilePage } from '../ProfilePage';
import { SettingArrowLayout, SettingInfo } from './SettingInfo';
import { SettingsPageContent } from './SettingsPageContent';

function DataConsent() {
  const isAvailable = useAppSelector(({ common }) => common.consentFormAvailable);
  if (!isAvailable) return null;

  const askAgain = async () => {
    try {
      await showConsentForm();
      dispatch(setConsentMap(await getUserConsentMap()));
    } catch {
      // The previous choice stays valid.
    }
  };

  return (
    <SettingsBarLayout onPress={askAgain}>
      <SettingInfo type="DATA_CONSENT" />
      <SettingArrowLayout />
    </SettingsBarLayout>
  );
}

export function Legal() {
  return (
    <ProfilePage flag="legal">
      {() => (
        <SettingsPageContent>
          <SettingsBarLayout onPress={() => openSite(TOS_URL)}>
            <SettingInfo type="TOS" />
            <SettingArrowLayout />
          </SettingsBarLayout>
          <SettingsBarLayout onPress={() => openSite(PP_URL)}>
            <SettingInfo type="PRIVACY_POLICY" />
            <SettingArrowLayout />
          </SettingsBarLayout>
          <DataConsent />
          <DeleteAccount />
        </SettingsPageContent>
      )}
    </ProfilePage>
  );
}
