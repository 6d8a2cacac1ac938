import type { ComponentType } from 'react';
import { View } from 'react-native';
import { ACTIVE_LANGUAGES, createStyles, useAppSelector, useScale } from '../../core';
import { SettingsBarLayout } from '../../frame';
import {
  Arrow,
  AttentionIcon,
  BinIcon,
  DataConsentIcon,
  ExitIcon,
  HelpIcon,
  InfoIcon,
  LanguageIcon,
  LegalIcon,
  LettersIcon,
  PrivacyIcon,
  RoundaboutIcon,
  ShirtIcon,
  Translation,
} from '../../ui';

interface Setting {
  Icon: ComponentType<{ propStyles?: { height: number } }>;
  label: string;
}

const SETTINGS = {
  TOS: { Icon: InfoIcon, label: 'Terms of service' },
  PRIVACY_POLICY: { Icon: PrivacyIcon, label: 'Privacy Policy' },
  EXIT: { Icon: ExitIcon, label: 'Exit account?' },
  LEGAL: { Icon: LegalIcon, label: 'Legal' },
  LANGUAGE: { Icon: LanguageIcon, label: 'Language' },
  DELETE_ACCOUNT: { Icon: BinIcon, label: 'Delete account' },
  CANCEL_DELETE: { Icon: BinIcon, label: 'Cancel my account deletion' },
  HELP: { Icon: HelpIcon, label: 'Help' },
  TEAM_DETAILS: { Icon: LettersIcon, label: 'Edit Team details' },
  TEAM_KIT: { Icon: ShirtIcon, label: 'Change Team Kit' },
  REPORT: { Icon: AttentionIcon, label: 'Report' },
  DATA_CONSENT: { Icon: DataConsentIcon, label: 'Data consent' },
  CONNECT_ACCOUNT: { Icon: RoundaboutIcon, label: 'Save your progress' },
} as const satisfies Record<string, Setting>;

type SettingType = keyof typeof SETTINGS;

const languages: Partial<Record<string, string>> = ACTIVE_LANGUAGES;

/** The icon and title of an entry. */
export function SettingInfo({ type }: { type: SettingType }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const language = useAppSelector(({ lang }) => languages[lang.locale]);
  const { Icon, label } = SETTINGS[type];
  return (
    <View style={styles.info}>
      <View style={styles.icon}>
        <Icon propStyles={{ height: vspt(14) }} />
      </View>
      <View style={styles.label}>
        <Translation textStyles={styles.text} numberOfLines={1} adjustsFontSizeToFit>
          {(type === 'LANGUAGE' && language) || label}
        </Translation>
      </View>
    </View>
  );
}

function SettingArrowLayout() {
  const { vspt } = useScale();
  return <Arrow direction="right" propStyles={{ height: vspt(8) }} />;
}

interface SettingLinkProps {
  type: SettingType;
  onPress: () => unknown;
}

/** An entry that opens a page. */
export function SettingLink({ type, onPress }: SettingLinkProps) {
  return (
    <SettingsBarLayout onPress={onPress}>
      <SettingInfo type={type} />
      <SettingArrowLayout />
    </SettingsBarLayout>
  );
}

const useStyles = createStyles(({ hspt, text }) => ({
  info: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  icon: { width: hspt(64), alignItems: 'center' },
  label: { flex: 1, alignItems: 'flex-start', paddingRight: hspt(8) },
  text: { ...text.p7, textAlign: 'left' },
}));
