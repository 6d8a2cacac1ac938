import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { createStyles, dispatch, readState, useAppSelector } from '../../core';
import { LogoEditor, updateLogoEditorItems } from '../../emblems';
import { Button, SlidingPage } from '../../ui';
import { useSaveTeam } from './useSaveTeam';

function LogoPage() {
  const styles = useStyles();
  const logo = useAppSelector(({ logoEditor }) => logoEditor);
  const { isBusy, run: save } = useSaveTeam({ logo });
  useLayoutEffect(() => {
    dispatch(updateLogoEditorItems(readState().teamProfile.team.logo ?? {}));
  }, []);
  return (
    <View style={styles.page}>
      <LogoEditor />
      <View style={styles.footer}>
        <Button onPress={() => save({ logo })} isLoading={isBusy} propStyles={styles.button}>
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
  footer: { alignItems: 'center', paddingTop: vspt(4), paddingBottom: vspt(8) },
  button: { width: hspt(146), height: vspt(22) },
}));
