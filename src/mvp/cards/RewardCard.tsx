/*
 * Draws one tier's card by picking a container from the state that `useTierCard` works out. The
 * content is built once and goes into exactly one of three containers: the collect button, the
 * running booster's background, or the plain container for the other states. The pass icon, alert
 * and tooltip are placed beside the container, because the card clips its overflow and the last
 * two reach beyond its edges.
 */
import { View } from 'react-native';
import { createStyles, translate } from '../../core';
import { AnimatedAlert, Picture } from '../../ui';
import { BoosterCardTime } from './BoosterCardTime';
import { BoosterActiveContainer, MvpCardButton, PassIcon, RewardActiveContainer, RewardContainer } from './containers';
import { RewardCardContent } from './RewardCardContent';
import { RewardDisabledTooltip } from './RewardDisabledTooltip';
import { isBooster, spokenTier } from './rewardLooks';
import { type TierCardProps, useTierCard } from './useTierCard';

/** The reward of a tier; a press collects it once the tier is reached. */
export function RewardCard(props: TierCardProps) {
  const styles = useStyles();
  const { mvpReward, isPrevious = false } = props;
  const card = useTierCard(props);
  const { state, isFaded, hasGlow, isUseless, isCollecting, obstacle, press } = card;
  const label = `${spokenTier(mvpReward)}${state === 'collected' ? `, ${translate('Collected')}` : ''}`;
  const content = (
    <>
      <RewardCardContent mvpReward={mvpReward} isFaded={isFaded || isCollecting} isCollected={state === 'collected'} />
      <BoosterCardTime {...props} />
      {hasGlow && <Picture name="reward_glow_gold" resizeMode="stretch" style={styles.glow} />}
    </>
  );
  // A reached reward that still lacks the pass is `collectable` too, so it gets the collect
  // button; its press opens the pass modal instead of collecting.
  const isOpen = state === 'collectable';
  const hasAlert = isPrevious && isOpen;
  // On a collectable card of the previous season the alert takes the place of the pass icon,
  // except for boosters, which show both. This differs from `card.hasPassIcon`, which only chooses
  // between the open and the locked icon.
  const hasPassIcon = mvpReward.passRequired && (!hasAlert || isBooster(mvpReward.reward));
  return (
    <View>
      {isOpen && (
        <MvpCardButton label={`${translate('COLLECT')} ${label}`} onPress={press}>
          <RewardActiveContainer type={isUseless ? 'disabled' : 'active'}>{content}</RewardActiveContainer>
        </MvpCardButton>
      )}
      {state === 'running' && <BoosterActiveContainer label={label}>{content}</BoosterActiveContainer>}
      {!isOpen && state !== 'running' && (
        <RewardContainer
          passRequired={mvpReward.passRequired && state !== 'blocked'}
          type={state === 'blocked' ? 'disabled' : 'active'}
          label={label}
          onPress={state === 'collected' ? undefined : press}
        >
          {content}
        </RewardContainer>
      )}
      {hasPassIcon && <PassIcon hasMvpPass={card.hasPassIcon} hasAlert={hasAlert} />}
      {hasAlert && <AnimatedAlert propStyles={styles.alert} />}
      {obstacle && <RewardDisabledTooltip type={obstacle} onTimeout={card.forgetObstacle} />}
    </View>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  glow: { position: 'absolute', right: 0, bottom: 0, left: 0, width: '100%', height: '40%' },
  alert: { position: 'absolute', top: -vspt(4), right: -vspt(4), zIndex: 3, height: vspt(17), pointerEvents: 'none' },
}));
