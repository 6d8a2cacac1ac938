import { useState } from 'react';
import { View } from 'react-native';
import {
  createStyles,
  ENERGY_REFILL_UNITS,
  MATCH_REQUIRED_ACADEMY_LEVEL,
  ModalTypes,
  openModal,
  shownEnergy,
  useAppSelector,
  useEnergyBoosterExpiresIn,
  useScale,
} from '../../core';
import { CountdownContainer } from '../../events';
import { useCloseModal } from '../../frame';
import { Button, ImageIcon, Passing, PictureBackground, Tooltip, Touchable, Translation } from '../../ui';
import { FREE_ITEMS_HEIGHT } from '../cards/sizes';
import { EnergyRefill } from './EnergyRefill';

/** What the MVP pass adds to the refill. */
function GetMvp() {
  const styles = useStyles();
  const { vspt } = useScale();
  const close = useCloseModal();
  const isUnderShop = useAppSelector(({ modalSystem }) =>
    modalSystem.modals.some(({ type }) => type === ModalTypes.MvpPass),
  );
  const openPass = () => {
    if (isUnderShop) close();
    openModal({ type: ModalTypes.MvpPass });
  };

  return (
    <View style={[styles.half, styles.row]}>
      <ImageIcon type="MVP_PASS" height={vspt(24)} />
      <View style={styles.perk}>
        <Translation
          textContainer
          textStyles={styles.text}
          tagStyles={styles.gold}
          icons={[{ type: 'ENERGY', propStyles: styles.icon }]}
          numberOfLines={1}
          adjustsFontSizeToFit
        >
          {'<b>2x</b> faster #icon#'}
        </Translation>
        <Button onPress={openPass} propStyles={styles.get}>
          GET
        </Button>
      </View>
    </View>
  );
}

function MvpPassButton() {
  const styles = useStyles();
  const { vspt, aspectRatioScale } = useScale();
  const hasMvpPass = useAppSelector(({ userAccount }) => userAccount.hasMvpPass);
  const [isExplained, setIsExplained] = useState(false);
  if (!hasMvpPass) return null;
  return (
    <View>
      <Touchable label="MVP PASS" onPress={() => setIsExplained(true)}>
        <ImageIcon type="MVP_PASS" height={vspt(20) * aspectRatioScale} />
      </Touchable>
      {isExplained && (
        <Passing fadesIn onAnimationEnd={() => setIsExplained(false)} style={styles.tooltipPlace}>
          <Tooltip arrow="bottom" arrowStyles={styles.tooltipArrow} propStyles={styles.tooltip}>
            <Translation textStyles={styles.tooltipText} numberOfLines={2} adjustsFontSizeToFit>
              2x faster Energy refill
            </Translation>
          </Tooltip>
        </Passing>
      )}
    </View>
  );
}

function EnergyRefillContainer() {
  const styles = useStyles();
  const { vspt } = useScale();
  const energy = useAppSelector(shownEnergy);
  const { maxEnergy, nextEnergyIn, updatedAt } = useAppSelector(({ userAccount }) => userAccount.energyData);
  const hasMvpPass = useAppSelector(({ userAccount }) => userAccount.hasMvpPass);
  return (
    <View style={[styles.rest, styles.row]}>
      <EnergyRefill height={vspt(26)} />
      <View>
        <View style={styles.row}>
          <Translation textStyles={styles.text}>{`+${Math.min(ENERGY_REFILL_UNITS, maxEnergy - energy)}`}</Translation>
          <ImageIcon isSilent type="ENERGY" height={vspt(8)} />
          <Translation textStyles={styles.text}>Energy in:</Translation>
        </View>
        <CountdownContainer endsIn={nextEnergyIn} updatedAt={updatedAt} gold={hasMvpPass} />
      </View>
      <MvpPassButton />
    </View>
  );
}

function EnergyState({ icon, children }: { icon: 'ENERGY' | 'BOOSTER_ENERGY'; children: string }) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={[styles.half, styles.row]}>
      <ImageIcon isSilent type={icon} height={vspt(22)} />
      <View style={styles.state}>
        <Translation textStyles={styles.text}>{children}</Translation>
      </View>
    </View>
  );
}

/** The state of the free refill, which is twice as fast with the MVP pass. */
export function FreeEnergy() {
  const styles = useStyles();
  const isFree = useEnergyBoosterExpiresIn() > 0;
  const isFull = useAppSelector((state) => shownEnergy(state) >= state.userAccount.energyData.maxEnergy);
  const isPassOffered = useAppSelector(
    ({ userAccount }) => !userAccount.hasMvpPass && userAccount.academyLevel >= MATCH_REQUIRED_ACADEMY_LEVEL,
  );
  return (
    <PictureBackground name="bg_shop_free_items" resizeMode="stretch" style={styles.box}>
      {isPassOffered && <GetMvp />}
      {isFree ? (
        <EnergyState icon="BOOSTER_ENERGY">Energy Booster is active</EnergyState>
      ) : isFull ? (
        <EnergyState icon="ENERGY">ENERGY FULL</EnergyState>
      ) : (
        <EnergyRefillContainer />
      )}
    </PictureBackground>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  box: {
    zIndex: 1,
    width: '100%',
    height: vspt(FREE_ITEMS_HEIGHT),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  half: { width: '50%' },
  rest: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: hspt(5) },
  perk: { alignItems: 'center', gap: vspt(2) },
  text: text.h7small,
  gold: { color: 'rgb(225, 166, 5)' },
  icon: { height: vspt(7) },
  get: { width: hspt(90), height: vspt(15) },
  state: { flexShrink: 1 },
  tooltipPlace: { position: 'absolute', right: -hspt(4), bottom: vspt(22), width: hspt(130) },
  tooltip: { alignItems: 'center' },
  tooltipArrow: { right: hspt(14) },
  tooltipText: { ...text.p8, color: 'black', textAlign: 'center' },
}));
