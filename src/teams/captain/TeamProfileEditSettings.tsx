import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { createStyles, dispatch, setTeamKitEdit, useAppSelector, useScale } from '../../core';
import { TeamLogo } from '../../emblems';
import { SettingsBarLayout } from '../../frame';
import { Arrow, hardTextShadow, LettersIcon, ShirtIcon, SlidingPage, Translation } from '../../ui';
import { openPage } from '../profile/pages';
import { setTeamProfileEditDetails, setTeamProfileEditLogo } from '../teamProfile.slice';

interface SettingProps {
  icon: ReactNode;
  /** Translated. */
  label: string;
  onPress: () => unknown;
}

function Setting({ icon, label, onPress }: SettingProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <SettingsBarLayout onPress={onPress}>
      <View style={styles.icon}>{icon}</View>
      <View style={styles.label}>
        <Translation textStyles={styles.labelText}>{label}</Translation>
      </View>
      <Arrow direction="right" propStyles={{ height: vspt(8) }} />
    </SettingsBarLayout>
  );
}

function Settings() {
  const styles = useStyles();
  const { vspt } = useScale();
  const { logo, name } = useAppSelector(({ teamProfile }) => teamProfile.team);
  return (
    <View style={styles.page}>
      <TeamLogo logo={logo} propStyles={{ height: vspt(70) }} />
      <Text style={styles.name} numberOfLines={2}>
        {name}
      </Text>
      <Setting
        icon={<LettersIcon propStyles={{ height: vspt(11) }} />}
        label="Edit Team details"
        onPress={() => dispatch(setTeamProfileEditDetails(true))}
      />
      <Setting
        icon={<TeamLogo logo={logo} propStyles={{ width: vspt(16) }} />}
        label="Change Team logo"
        onPress={() => dispatch(setTeamProfileEditLogo(true))}
      />
      <Setting
        icon={<ShirtIcon propStyles={{ height: vspt(15) }} />}
        label="Change Team Kit"
        onPress={() => dispatch(setTeamKitEdit(true))}
      />
    </View>
  );
}

/** The captain's menu for editing his team. */
export function TeamProfileEditSettings() {
  const isOpen = useAppSelector(({ teamProfile }) => teamProfile.editSettings);
  const isCovered = useAppSelector((state) => openPage(state)?.flag !== 'editSettings');
  return (
    <SlidingPage subject={isOpen} isCovered={isCovered}>
      {() => <Settings />}
    </SlidingPage>
  );
}

const useStyles = createStyles(({ vspt, hspt, text, MODAL_HEADER_BAR_HEIGHT }) => ({
  page: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    paddingTop: MODAL_HEADER_BAR_HEIGHT + vspt(14),
    paddingHorizontal: hspt(10),
  },
  name: { ...text.h5small, ...hardTextShadow, marginTop: vspt(6), marginBottom: vspt(18), textAlign: 'center' },
  icon: { width: hspt(64), alignItems: 'center' },
  label: { flex: 1, alignItems: 'flex-start' },
  labelText: text.p7,
}));
