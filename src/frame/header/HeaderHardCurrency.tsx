import { View } from 'react-native';
import { createStyles, openShop, shownGold, useAppSelector, useScale } from '../../core';
import { AnimatedAlert, ImageIcon, thumbSlop, Touchable } from '../../ui';
import { useCounterStyles } from './counterStyles';
import { FlightTarget } from './FlightTarget';
import { HeaderOfferTag } from './HeaderOfferTag';
import { Ticker } from './Ticker';

export function HeaderHardCurrency() {
  const counter = useCounterStyles();
  const styles = useStyles();
  const { vspt } = useScale();
  const gold = useAppSelector(shownGold);
  const hasFreeGold = useAppSelector(({ alerts, userAccount }) => alerts.hasShopAlert && userAccount.academyLevel > 3);
  const isShopOpen = useAppSelector(({ userAccount }) => userAccount.academyLevel >= 3);

  return (
    <Touchable
      label="Gold"
      hasNews={hasFreeGold}
      aria-valuetext={String(gold)}
      activeOpacity={0.7}
      disabled={!isShopOpen}
      onPress={() => openShop('GOLD')}
      hitSlop={thumbSlop({ height: vspt(13) })}
      style={[counter.counter, styles.counter]}
    >
      <HeaderOfferTag headerItem="hardCurrency" />
      <FlightTarget name="hardCurrencyItemLayout" style={styles.icon}>
        <ImageIcon type="HARD_CURRENCY" height={vspt(13)} propStyles={styles.coin} />
      </FlightTarget>
      <View style={[counter.slot, styles.slot]}>
        <Ticker textStyle={counter.number}>{gold}</Ticker>
      </View>
      {hasFreeGold && <AnimatedAlert propStyles={styles.alert} />}
    </Touchable>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  // The alert reaches over the frame of the shields.
  counter: { zIndex: 1 },
  icon: { zIndex: 1, marginHorizontal: hspt(4) },
  coin: { width: vspt(13), aspectRatio: 1 },
  // At the slot's end, where it hides neither coins nor digits.
  alert: { position: 'absolute', top: 0, right: -vspt(5), height: vspt(8) },
  slot: { marginLeft: -hspt(20), paddingLeft: hspt(20) },
}));
