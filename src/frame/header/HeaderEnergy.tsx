import { Text, View } from 'react-native';
import { createStyles, openShop, shownEnergy, useAppSelector, useEnergyBoosterExpiresIn, useScale } from '../../core';
import { ImageIcon, thumbSlop, Touchable, Translation } from '../../ui';
import { useCounterStyles } from './counterStyles';
import { FlightTarget } from './FlightTarget';
import { HeaderOfferTag } from './HeaderOfferTag';
import { useAvailabeBundlePacks } from './offers';
import { Ticker } from './Ticker';

export function HeaderEnergy() {
  const counter = useCounterStyles();
  const styles = useStyles();
  const { vspt } = useScale();
  const energy = useAppSelector(shownEnergy);
  const maxEnergy = useAppSelector(({ userAccount }) => userAccount.energyData.maxEnergy);
  const isShopOpen = useAppSelector(({ userAccount }) => userAccount.academyLevel >= 3);
  const isFree = useEnergyBoosterExpiresIn() > 0;
  const hasBundle = useAvailabeBundlePacks();

  return (
    <Touchable
      label="Energy"
      aria-valuetext={isFree ? 'FREE' : `${energy}/${maxEnergy}`}
      activeOpacity={0.7}
      disabled={!isShopOpen}
      onPress={() => openShop(hasBundle ? 'BUNDLE' : 'ENERGY')}
      hitSlop={thumbSlop({ height: vspt(13) })}
      style={counter.counter}
    >
      <HeaderOfferTag headerItem="energy" />
      <FlightTarget name="energyItemLayout" style={styles.icon}>
        <ImageIcon type="ENERGY" height={vspt(11)} />
      </FlightTarget>
      <View style={[counter.slot, styles.slot]}>
        {isFree ? (
          <Translation textStyles={counter.number}>FREE</Translation>
        ) : (
          <>
            <Ticker textStyle={counter.number}>{energy}</Ticker>
            <Text style={counter.number}>/{maxEnergy}</Text>
          </>
        )}
      </View>
    </Touchable>
  );
}

const useStyles = createStyles(({ hspt }) => ({
  icon: { zIndex: 1, marginRight: hspt(5) },
  slot: { marginLeft: -hspt(14), paddingLeft: hspt(14) },
}));
