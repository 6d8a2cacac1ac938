import { useNavigation } from '@react-navigation/native';
import { createStyles, numberToStringWithSeparator, useAppSelector, useScale } from '../../core';
import { rewardKind } from '../../frame';
import type { Reward } from '../../protocol';
import { Translation } from '../../ui';
import { ResultPanel } from '../scene/ResultPanel';

const TEXTS: Partial<Record<Reward['type'], string>> = {
  skill: 'You sent <b>#amount#</b> #icon# Skill Points to <b>#name#</b>',
  energy: 'You sent <b>#amount#</b> #icon# Energy to <b>#name#</b>',
  possession: 'You sent <b>#amount#</b> #icon# Possession to <b>#name#</b>',
};

const OTHER = 'You sent <b>#amount#</b> #icon# to <b>#name#</b>';

export function GiftInfo() {
  const styles = useStyles();
  const { vspt } = useScale();
  const navigation = useNavigation();
  const giftInfo = useAppSelector(({ giftsScreen }) => giftsScreen.giftInfo);
  const isFinished = useAppSelector(({ giftsScreen }) => giftsScreen.isAnimationFinished);
  if (!isFinished || !giftInfo) return null;
  const { user, amount, rewardType } = giftInfo;
  const leave = () => {
    if (navigation.isFocused()) navigation.goBack();
  };
  return (
    <ResultPanel button="CONTINUE" onDone={leave}>
      <Translation
        values={{ amount: numberToStringWithSeparator(amount), name: user.playerUsername }}
        icons={[{ type: rewardKind(rewardType).icon, propStyles: { height: vspt(7) } }]}
        textStyles={styles.text}
      >
        {TEXTS[rewardType] ?? OTHER}
      </Translation>
    </ResultPanel>
  );
}

const useStyles = createStyles(({ text }) => ({ text: text.p7 }));
