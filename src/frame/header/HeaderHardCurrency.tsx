import { View } from 'react-native';
import { createStyles, openShop, shownGold, useAppSelector, useScale } from '../../core';
import { AnimatedAlert, ImageIcon, Touchable } from '../../ui';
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
      style={counter.counter}
    >
      <HeaderOfferTag headerItem="hardCurrency" />
      <FlightTarget name="hardCurrencyItemLayout" style={styles.icon}>
        <ImageIcon type="HARD_CURRENCY" height={vspt(13)} propStyles={styles.coin} />
        {hasFreeGold && <AnimatedAlert propStyles={styles.alert} />}
      </FlightTarget>
      <View style={[counter.slot, styles.slot]}>
        <Ticker textStyle={counter.number}>{gold}</Ticker>
      </View>
    </Touchable>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  icon: { zIndex: 1, marginHorizontal: hspt(4) },
  coin: { width: vspt(13), aspectRatio: 1 },
  alert: { position: 'absolute', top: -vspt(2), right: -vspt(3), height: vspt(10) },
  slot: { marginLeft: -hspt(20), paddingLeft: hspt(20) },
}));
