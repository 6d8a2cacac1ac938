import { Text, View } from 'react-native';
import { createStyles, dispatch, setTeamKitEdit, useAppSelector, useScale } from '../../core';
import { TeamLogo } from '../../emblems';
import { SettingLink } from '../../profile';
import { hardTextShadow, SlidingPage } from '../../ui';
import { innermostTeamPage } from '../profile/pages';
import { setTeamProfileEditDetails, setTeamProfileEditLogo } from '../teamProfile.slice';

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
      <SettingLink type="TEAM_DETAILS" onPress={() => dispatch(setTeamProfileEditDetails(true))} />
      <SettingLink type="TEAM_LOGO" onPress={() => dispatch(setTeamProfileEditLogo(true))} />
      <SettingLink type="TEAM_KIT" onPress={() => dispatch(setTeamKitEdit(true))} />
    </View>
  );
}

/** The captain's menu for editing his team. */
export function TeamProfileEditSettings() {
  const isOpen = useAppSelector(({ teamProfile }) => teamProfile.editSettings);
  const isCovered = useAppSelector((state) => innermostTeamPage(state)?.flag !== 'editSettings');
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
}));
