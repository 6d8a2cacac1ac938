import { View } from 'react-native';
import { createStyles, dispatch, useAppSelector } from '../../core';
import { GlowAlert, Translation } from '../../ui';
import { togglePlayerProfileDeleteAccount } from '../playerProfile.slice';
import { SettingLink } from '../settings/SettingInfo';
import { TimeLeft } from './TimeLeft';

function DeleteInProgressAlert() {
  const styles = useStyles();
  return (
    <GlowAlert>
      <View style={styles.row}>
        <View style={styles.announcement}>
          <Translation textStyles={styles.text} numberOfLines={1} adjustsFontSizeToFit>
            Your account will be deleted in
          </Translation>
        </View>
        <TimeLeft textStyle={styles.text} />
      </View>
    </GlowAlert>
  );
}

/** Schedules the account's deletion, or cancels it while there is time. */
export function DeleteAccount() {
  const isScheduled = useAppSelector(({ playerProfile }) => playerProfile.deleteProcess.endsIn > 0);
  return (
    <>
      <SettingLink
        type={isScheduled ? 'CANCEL_DELETE' : 'DELETE_ACCOUNT'}
        onPress={() => dispatch(togglePlayerProfileDeleteAccount(true))}
      />
      {isScheduled && <DeleteInProgressAlert />}
    </>
  );
}

const useStyles = createStyles(({ hspt, text }) => ({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: hspt(8) },
  announcement: { maxWidth: '70%' },
  text: text.p8,
}));
