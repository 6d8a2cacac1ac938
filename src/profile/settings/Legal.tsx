import { dispatch, PP_URL, setConsentMap, TOS_URL, useAppSelector } from '../../core';
import { getUserConsentMap, showConsentForm } from '../../platform/consent';
import { DeleteAccount } from '../deletion/DeleteAccount';
import { ProfilePage } from '../ProfilePage';
import { SettingLink, SettingSite } from './SettingInfo';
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

  return <SettingLink type="DATA_CONSENT" onPress={askAgain} />;
}

export function Legal() {
  return (
    <ProfilePage flag="legal">
      {() => (
        <SettingsPageContent>
          <SettingSite type="TOS" url={TOS_URL} />
          <SettingSite type="PRIVACY_POLICY" url={PP_URL} />
          <DataConsent />
          <DeleteAccount />
        </SettingsPageContent>
      )}
    </ProfilePage>
  );
}
