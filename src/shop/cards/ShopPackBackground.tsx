import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COMMON_GRADIENT_COLORS, createStyles } from '../../core';
import { hairline, LinearGradient, SteelLight } from '../../ui';

const GOLD = ['rgba(225, 166, 5, 0.55)', 'rgba(96, 86, 68, 0.35)'] as const;
const PURPLE = ['rgb(124, 58, 201)', 'rgba(124, 58, 201, 0)'] as const;

interface ShopPackBackgroundProps {
  hasHardCurrencyOfferBg?: boolean;
  hasAnniversarySeasonOfferBg?: boolean;
  propStyles?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The card of a pack; three fit in a row. */
export function ShopPackBackground({
  hasHardCurrencyOfferBg = false,
  hasAnniversarySeasonOfferBg = false,
  propStyles,
  children,
}: ShopPackBackgroundProps) {
  const styles = useStyles();
  const offer = hasHardCurrencyOfferBg ? GOLD : hasAnniversarySeasonOfferBg ? PURPLE : undefined;
  return (
    <View style={[styles.card, propStyles]}>
      <LinearGradient {...COMMON_GRADIENT_COLORS} style={StyleSheet.absoluteFill} />
      <SteelLight />
      <View style={styles.content}>
        {offer && <LinearGradient colors={offer} style={StyleSheet.absoluteFill} />}
        {children}
      </View>
    </View>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  card: {
    width: '32%',
    height: vspt(69),
    marginTop: vspt(1),
    overflow: 'hidden',
    borderWidth: hairline,
    borderColor: 'black',
    borderRadius: vspt(2),
  },
  content: {
    flex: 1,
    alignItems: 'center',
    overflow: 'hidden',
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
    borderRadius: vspt(2) - hairline,
  },
}));
