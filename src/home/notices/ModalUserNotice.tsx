import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { createStyles, numberToStringWithSeparator, useScale } from '../../core';
import { Dialog, DialogButton, RewardAmountContainer, rewardKind, useCloseModal } from '../../frame';
import { NoticeTypes, type RewardType, type UserNotice } from '../../protocol';
import { ImageIcon, Translation } from '../../ui';
import { readNotice } from '../api';

const { BALANCE_CHANGED, PASS_ON, PASS_OFF } = NoticeTypes;

function CurrencyAmountInfo({ amount, currency }: { amount: number; currency: RewardType }) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <RewardAmountContainer>
      <Text style={[styles.amount, amount < 0 && styles.loss]}>
        {`${amount < 0 ? '' : '+'}${numberToStringWithSeparator(amount)}`}
      </Text>
      <ImageIcon type={rewardKind(currency).icon} height={vspt(11)} />
    </RewardAmountContainer>
  );
}

export function MvpPassInfo({ isOn }: { isOn: boolean }) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={styles.pass}>
      <ImageIcon type="MVP_PASS" height={vspt(14)} />
      <Translation textStyles={[styles.passText, !isOn && styles.loss]}>
        {isOn ? 'Activated' : 'Deactivated'}
      </Translation>
    </View>
  );
}

/** A change made by the game's operators, with their reason. For unknown types only the reason is shown. */
export function ModalUserNotice({ userNotice: { id, type, reason = '', details } }: { userNotice: UserNotice }) {
  const styles = useStyles();
  const close = useCloseModal();
  const isAboutPass = type === PASS_ON || type === PASS_OFF;
  useEffect(() => {
    readNotice(id).catch(() => undefined);
  }, [id]);
  const change =
    type === BALANCE_CHANGED
      ? 'Your account balance has been modified'
      : isAboutPass && 'Your MVP pass has been modified';
  return (
    <Dialog
      title="NOTICE"
      header={change && <Translation textStyles={styles.line}>{change}</Translation>}
      picture="bg_edit_avatar"
      scene={
        <>
          <Translation textStyles={styles.caption}>Reason:</Translation>
          <Translation textStyles={styles.reason}>{reason}</Translation>
        </>
      }
    >
      {details && 'currency' in details && <CurrencyAmountInfo {...details} />}
      {isAboutPass && <MvpPassInfo isOn={type === PASS_ON} />}
      <DialogButton onPress={close} propStyles={styles.button}>
        OK
      </DialogButton>
    </Dialog>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  line: { ...text.p7, marginTop: vspt(3) },
  caption: { ...text.h6small, textTransform: 'uppercase' },
  reason: {
    ...text.p7,
    color: 'rgb(170, 170, 170)',
    marginTop: vspt(4),
    marginHorizontal: hspt(20),
    textAlign: 'center',
  },
  amount: { ...text.h6small, marginRight: hspt(4) },
  loss: { color: 'rgb(255, 70, 60)' },
  pass: { flexDirection: 'row', alignItems: 'center', gap: hspt(8) },
  passText: { ...text.h7, textTransform: 'uppercase' },
  button: { marginTop: vspt(8) },
}));
