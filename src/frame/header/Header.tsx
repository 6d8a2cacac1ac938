import { View } from 'react-native';
import { COMMON_GRADIENT_COLORS, createStyles, isIphoneXDevice, type Scale, useAppSelector } from '../../core';
import { LinearGradient, SteelLight } from '../../ui';
import { HeaderEnergy } from './HeaderEnergy';
import { HeaderHardCurrency } from './HeaderHardCurrency';
import { HeaderLevel } from './HeaderLevel';
import { HeaderShields } from './HeaderShields';

/** The player's counters, above every game screen. */
export function Header() {
  const styles = useStyles();
  const isKnown = useAppSelector(({ userAccount }) => userAccount.initialized);
  return (
    <LinearGradient {...COMMON_GRADIENT_COLORS} style={styles.bar}>
      <SteelLight />
      {isKnown && (
        <View style={styles.counters}>
          <HeaderLevel />
          <HeaderEnergy />
          <HeaderHardCurrency />
          <HeaderShields />
        </View>
      )}
    </LinearGradient>
  );
}

export const headerBarHeight = ({ vspt, HEADER_HEIGHT }: Scale) => HEADER_HEIGHT - (isIphoneXDevice ? vspt(3) : 0);

/** What the header and the menu leave of the screen. */
export const roomBetweenBars = (scale: Scale) => scale.screenHeight - headerBarHeight(scale) - scale.MENU_HEIGHT;

const useStyles = createStyles((scale) => ({
  bar: {
    zIndex: 1,
    width: '100%',
    height: headerBarHeight(scale),
    justifyContent: 'flex-end',
    paddingHorizontal: scale.hspt(5),
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.5)',
  },
  counters: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: scale.vspt(2),
  },
}));
