import type { ComponentProps, ComponentType } from 'react';
import { View } from 'react-native';
import { ACTIVE_LANGUAGES, createStyles, openSite, useAppSelector, useScale } from '../../core';
import { TeamLogo } from '../../emblems';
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
  softTextShadow,
  Translation,
} from '../../ui';

type IconProps = { propStyles: { height: number } };

function ShownTeamLogo({ propStyles }: IconProps) {
  return <TeamLogo logo={useAppSelector(({ teamProfile }) => teamProfile.team.logo)} propStyles={propStyles} />;
}

interface Setting {
  Icon: ComponentType<IconProps>;
  label: string;
  /** Red, green and blue. */
  light: string;
  /** Of the icon, in vertical units. */
  height?: number;
}

const LIGHTS = {
  blue: '40, 150, 255',
  green: '52, 196, 92',
  red: '240, 70, 52',
  violet: '150, 92, 255',
  orange: '255, 136, 40',
} as const;

const SETTINGS = {
  TOS: { Icon: InfoIcon, label: 'Terms of service', light: LIGHTS.blue },
  PRIVACY_POLICY: { Icon: PrivacyIcon, label: 'Privacy Policy', light: LIGHTS.violet },
  EXIT: { Icon: ExitIcon, label: 'Exit account?', light: LIGHTS.red },
  LEGAL: { Icon: LegalIcon, label: 'Legal', light: LIGHTS.violet },
  LANGUAGE: { Icon: LanguageIcon, label: 'Language', light: LIGHTS.blue },
  DELETE_ACCOUNT: { Icon: BinIcon, label: 'Delete account', light: LIGHTS.red },
  CANCEL_DELETE: { Icon: BinIcon, label: 'Cancel my account deletion', light: LIGHTS.green },
  HELP: { Icon: HelpIcon, label: 'Help', light: LIGHTS.orange },
  TEAM_DETAILS: { Icon: LettersIcon, label: 'Edit Team details', light: LIGHTS.blue, height: 11 },
  TEAM_LOGO: { Icon: ShownTeamLogo, label: 'Change Team logo', light: LIGHTS.green, height: 17 },
  TEAM_KIT: { Icon: ShirtIcon, label: 'Change Team Kit', light: LIGHTS.orange },
  REPORT: { Icon: AttentionIcon, label: 'Report', light: LIGHTS.red },
  DATA_CONSENT: { Icon: DataConsentIcon, label: 'Data consent', light: LIGHTS.green },
  CONNECT_ACCOUNT: { Icon: RoundaboutIcon, label: 'Save your progress', light: LIGHTS.green },
} as const satisfies Record<string, Setting>;

type SettingType = keyof typeof SETTINGS;

const languages: Partial<Record<string, string>> = ACTIVE_LANGUAGES;

/** The icon and title of an entry. */
function SettingInfo({ type }: { type: SettingType }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const language = useAppSelector(({ lang }) => languages[lang.locale]);
  const { Icon, label, height = 14 }: Setting = SETTINGS[type];
  return (
    <View style={styles.info}>
      <View style={styles.icon}>
        <Icon propStyles={{ height: vspt(height) }} />
      </View>
      <View style={styles.label}>
        <Translation textStyles={styles.text} numberOfLines={1} adjustsFontSizeToFit>
          {(type === 'LANGUAGE' && language) || label}
        </Translation>
      </View>
    </View>
  );
}

interface SettingBarProps extends Pick<ComponentProps<typeof SettingsBarLayout>, 'onPress' | 'children'> {
  type: SettingType;
}

/** An entry with what it is changed with. */
export function SettingBar({ type, onPress, children }: SettingBarProps) {
  return (
    <SettingsBarLayout light={SETTINGS[type].light} onPress={onPress}>
      <SettingInfo type={type} />
      {children}
    </SettingsBarLayout>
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
    <SettingBar type={type} onPress={onPress}>
      <SettingArrowLayout />
    </SettingBar>
  );
}

/** An entry that opens a site; none if the game was built without its address. */
export function SettingSite({ type, url }: { type: SettingType; url: string }) {
  return url !== '' && <SettingLink type={type} onPress={() => openSite(url)} />;
}

const useStyles = createStyles(({ hspt, text }) => ({
  info: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  icon: { width: hspt(64), alignItems: 'center' },
  label: { flex: 1, alignItems: 'flex-start', paddingRight: hspt(8) },
  text: { ...text.h7, ...softTextShadow, textAlign: 'left' },
}));
