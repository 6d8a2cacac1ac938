import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import {
  createStyles,
  dispatch,
  numberToStringWithSeparator,
  setShootingOutcome,
  showGains,
  type ShootingOutcome,
  useAppSelector,
  useIsAnniversarySeason,
  useScale,
  wait,
} from '../../core';
import { flyRewards } from '../../frame';
import { ImageIcon, layoutOf, Translation } from '../../ui';
import { ResultPanel } from '../scene/ResultPanel';
import { SHOT } from './takeShot';

const CLOSING_DELAY = 300;

const fly = async (reward: ShootingOutcome['reward'], button: View | null) => {
  await flyRewards([reward], false, await layoutOf(button));
  await wait(CLOSING_DELAY);
};

interface ShootingRewardProps {
  opponentName?: string;
  isTraining: boolean;
}

function Lines({ outcome, opponentName, isTraining }: ShootingRewardProps & { outcome: ShootingOutcome }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const { scored, reward } = outcome;
  const won = {
    values: { value: numberToStringWithSeparator(reward.amount) },
    icons: [{ type: isTraining ? 'TRAINING_2X' : 'SKILL', propStyles: { height: vspt(10) } }],
    textStyles: styles.line,
  } as const;
  if (!opponentName && scored) {
    return <Translation {...won}>{'You scored and won <b>#value#</b> #icon#'}</Translation>;
  }
  return (
    <>
      {!!opponentName && (
        <Translation values={{ value: opponentName }} textStyles={styles.line}>
          {scored ? 'You scored against <b>#value#</b>' : '<b>#value#</b> defended your shot'}
        </Translation>
      )}
      <Translation {...won}>{'You won <b>#value#</b> #icon#'}</Translation>
    </>
  );
}

function AnniversaryBonus() {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={styles.bonus}>
      <ImageIcon type="TWO_YEAR_ANNIVERSARY" height={vspt(10)} />
      <Translation textStyles={styles.bonusText} numberOfLines={1}>
        {'<b>+20%</b> bonus added'}
      </Translation>
    </View>
  );
}

/** The reward; collecting it leads back to the flip screen. */
export function ShootingReward({ opponentName, isTraining }: ShootingRewardProps) {
  const navigation = useNavigation();
  const outcome = useAppSelector(({ shootingScreen }) => shootingScreen.shootingOutcome);
  const isFinished = useAppSelector(({ shootingScreen }) => shootingScreen.isAnimationFinished);
  const isAnniversary = useIsAnniversarySeason();
  const button = useRef<View>(null);
  const isCollected = useRef(false);
  if (!isFinished || !outcome) return null;

  const collectRewards = async () => {
    if (isCollected.current) return;
    isCollected.current = true;
    if (outcome.reward.amount) await fly(outcome.reward, button.current);
    dispatch(showGains(SHOT));
    if (!navigation.isFocused()) return;
    // After a scored shot the flip screen shows the added possession, and then clears the outcome.
    if (!outcome.scored) dispatch(setShootingOutcome(null));
    navigation.goBack();
  };

  return (
    <ResultPanel button="COLLECT" buttonRef={button} onDone={collectRewards}>
      {isAnniversary && <AnniversaryBonus />}
      <Lines outcome={outcome} opponentName={opponentName} isTraining={isTraining} />
    </ResultPanel>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  line: text.p7,
  bonus: {
    position: 'absolute',
    top: -vspt(20),
    right: hspt(6),
    paddingHorizontal: hspt(4),
    borderRadius: vspt(5),
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
    flexDirection: 'row',
    alignItems: 'center',
  },
  bonusText: { ...text.p7, marginLeft: hspt(5) },
}));
