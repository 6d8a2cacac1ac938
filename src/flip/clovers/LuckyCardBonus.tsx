import { View } from 'react-native';
import {
  createStyles,
  dispatch,
  ModalTypes,
  openModal,
  setLuckyCardProgressBar,
  useAppSelector,
  useIsLuckyCardSeason,
  useScale,
} from '../../core';
import { ImageIcon, PictureBackground, Touchable, useLingering } from '../../ui';
import { LUCKY_CARD_PROGRESS_HIDE_TIMEOUT } from './LuckyCardProgress';

/** Opens the strip with the progress of the clovers, or, when no tiers remain, the list of their rewards. */
export function LuckyCardBonus() {
  const styles = useStyles();
  const { vspt } = useScale();
  const isLuckySeason = useIsLuckyCardSeason();
  const tier = useAppSelector(({ common }) => common.cloverProgress.currentTier);
  const hasTier = !!tier?.rewards.length;
  const isAsked = useAppSelector(({ common }) => common.luckyCardProgressBar);
  const isShown = !!useLingering(isAsked, LUCKY_CARD_PROGRESS_HIDE_TIMEOUT);
  if (!isLuckySeason) return null;

  const show = () =>
    hasTier ? dispatch(setLuckyCardProgressBar(true)) : openModal({ type: ModalTypes.LuckySeasonRewards });
  return (
    <View style={styles.tile}>
      <Touchable
        label="Clovers"
        aria-valuetext={tier && `${tier.clovers.earned}/${tier.clovers.target}`}
        activeOpacity={1}
        disabled={isShown}
        onPress={show}
      >
        <PictureBackground
          name="bg_lucky_card_bonus"
          resizeMode="stretch"
          style={[styles.plate, isShown && styles.disabled]}
        >
          <ImageIcon type="CLOVER_SMALL" height={vspt(13)} />
        </PictureBackground>
      </Touchable>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  tile: { width: '50%', paddingRight: hspt(6) },
  plate: { width: '100%', height: vspt(21), alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.2 },
}));
