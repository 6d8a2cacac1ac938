import { View } from 'react-native';
import {
  addModal,
  createStyles,
  dispatch,
  ModalTypes,
  readState,
  removeModalByType,
  showRefusal,
  tellFailure,
  updateUserAccountItems,
  useAppSelector,
  useBusy,
} from '../../core';
import { LogoEditor } from '../../emblems';
import { resetHomeScreenReducer } from '../../home';
import { Button, SlidingPage } from '../../ui';
import { saveTeamLogo } from '../api';

const save = async () => {
  const { userAccount, logoEditor: logo } = readState();
  if (!userAccount.activeTeam) return;
  const { id } = userAccount.activeTeam;
  try {
    const answer = await saveTeamLogo(id, logo);
    if (!answer.success) return showRefusal(answer);
    dispatch(updateUserAccountItems({ activeTeam: { logo } }));
    dispatch(removeModalByType(ModalTypes.TeamProfile));
    dispatch(addModal({ type: ModalTypes.TeamProfile }));
    dispatch(resetHomeScreenReducer());
  } catch (error) {
    tellFailure(error, `teams/${id}/details`, { logo });
  }
};

function LogoPage() {
  const styles = useStyles();
  const { isBusy, run } = useBusy(save);
  return (
    <View style={styles.page}>
      <LogoEditor />
      <View style={styles.footer}>
        <Button onPress={run} isLoading={isBusy} propStyles={styles.button}>
          SAVE
        </Button>
      </View>
    </View>
  );
}

export function TeamProfileEditLogo() {
  const isOpen = useAppSelector(({ teamProfile }) => teamProfile.editLogo);
  return <SlidingPage subject={isOpen}>{() => <LogoPage />}</SlidingPage>;
}

const useStyles = createStyles(({ vspt, hspt, MODAL_HEADER_BAR_HEIGHT }) => ({
  page: { flex: 1, width: '100%', paddingTop: MODAL_HEADER_BAR_HEIGHT },
  footer: { position: 'absolute', right: 0, bottom: vspt(8), left: 0, alignItems: 'center' },
  button: { width: hspt(146), height: vspt(22) },
}));
