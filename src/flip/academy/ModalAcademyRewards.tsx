import { Text } from 'react-native';
import {
  AppAnalyticsEvents,
  createStyles,
  dispatch,
  IMAGES,
  logEvent,
  ModalTypes,
  numberToRoman,
  numberToStringWithSeparator,
  removeModalByType,
  useScale,
} from '../../core';
import {
  CommonModalBgContainer,
  CommonModalContainer,
  CommonModalFooterContainer,
  CommonModalHeader,
  RewardAmountContainer,
  useCollect,
} from '../../frame';
import { setHomeScreenAcademies, setHomeScreenAcademyCollected } from '../../home';
import type { HomeAcademy, Reward } from '../../protocol';
import { AcademyIcon, Button, hairline, ImageIcon, Translation, withCollectTriggerLayout } from '../../ui';
import { collectAcademy } from './api';

const CollectButton = withCollectTriggerLayout(Button);

const LAST_ACADEMY = 3;
const NOTHING: Reward = { type: 'skill', amount: 0 };

/** Home shows what is left to win. */
const finishAcademy = (academyId: number, reached: number) => {
  if (reached > LAST_ACADEMY) {
    logEvent(AppAnalyticsEvents.FTUE_FINISHED);
    dispatch(setHomeScreenAcademies([]));
  } else {
    logEvent(`academy_${reached}_finished`);
    dispatch(setHomeScreenAcademyCollected(academyId));
  }
};

function ModalAction({ academyId, reward }: { academyId: number; reward: Reward }) {
  const styles = useStyles();
  const { collect, isCollecting } = useCollect({
    name: `academy ${academyId}`,
    request: () => collectAcademy(academyId),
    rewards: [reward],
    balances: ({ levelData, academyLevel }) => [{ levelData, academyLevel }],
    onCollected: ({ academyLevel }) => finishAcademy(academyId, academyLevel),
    close: () => dispatch(removeModalByType(ModalTypes.AcademyRewards)),
  });
  return (
    <CollectButton color="green" onPress={collect} isLoading={isCollecting} propStyles={styles.collect}>
      <Translation textStyles={styles.caption} numberOfLines={1} adjustsFontSizeToFit>
        COLLECT
      </Translation>
    </CollectButton>
  );
}

/** Congratulates on a finished academy and pays its reward. */
export function ModalAcademyRewards({ academy }: { academy: Pick<HomeAcademy, 'id' | 'level' | 'reward'> }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const { id, level, reward } = academy;
  return (
    <CommonModalContainer>
      <CommonModalHeader title="CONGRATULATIONS" />
      <CommonModalBgContainer bgUri={IMAGES.MATCH_REWARDS_BG}>
        <AcademyIcon academyLevel={level} height={vspt(41)} propStyles={styles.icon} />
        <Translation textStyles={styles.text} values={{ level: numberToRoman(level) }}>
          {'You finished <b>ACADEMY #level#</b>'}
        </Translation>
        <Translation textStyles={[styles.text, styles.second]}>Keep going!</Translation>
      </CommonModalBgContainer>
      <CommonModalFooterContainer>
        <Translation textStyles={styles.title}>Reward:</Translation>
        <RewardAmountContainer>
          <Text style={styles.amount}>{`+${numberToStringWithSeparator(reward?.amount)}`}</Text>
          <ImageIcon type={reward?.type.toUpperCase()} height={vspt(11)} propStyles={styles.rewardIcon} />
        </RewardAmountContainer>
        <ModalAction academyId={id} reward={reward ?? NOTHING} />
      </CommonModalFooterContainer>
    </CommonModalContainer>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  icon: { marginBottom: vspt(3) },
  text: {
    ...text.p7,
    textShadowColor: 'black',
    textShadowOffset: { width: 2 * hairline, height: 2 * hairline },
    textShadowRadius: 0,
  },
  second: { marginTop: vspt(1) },
  title: { ...text.p7, marginTop: vspt(2) },
  amount: text.h6small,
  rewardIcon: { marginLeft: hspt(4) },
  collect: { width: 'auto', minWidth: hspt(140), height: vspt(23), marginTop: vspt(5), marginBottom: vspt(8) },
  caption: text.h6small,
}));
