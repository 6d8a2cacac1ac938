import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { createStyles, useScale } from '../core';
import { Banners } from './banners/Banners';
import { Academies } from './cards/academy/Academies';
import { Events } from './cards/Events';
import { FtueHints } from './hints/FtueHints';
import { useHint } from './hints/useHint';
import { Coverable } from '../ui';
import { homeSizes } from './homeSizes';
import { SearchMatchInput } from './SearchMatchInput';
import { Cards } from './shortcuts/Cards';

export function HomeScreenScrollView() {
  const styles = useStyles();
  const { SCROLL_STEP } = homeSizes(useScale());
  const list = useRef<ScrollView>(null);
  const { hint, top, marker, minHeight, listProps } = useHint(list);
  return (
    <ScrollView
      ref={list}
      {...listProps}
      showsVerticalScrollIndicator={false}
      bounces={false}
      overScrollMode="never"
      directionalLockEnabled
      decelerationRate="fast"
      snapToInterval={SCROLL_STEP}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, { minHeight }]}
    >
      {/* The hints and the cards must be siblings, so that `zIndex` can raise a card above a hint. */}
      <SearchMatchInput />
      {hint && top !== undefined && <FtueHints hint={hint} top={top} />}
      <Coverable isCovered={hint !== undefined} style={styles.place}>
        <Banners />
        <Cards />
      </Coverable>
      {hint === 'academy' && <View ref={marker} style={styles.place} />}
      <Academies />
      {hint === 'scroll' && <View ref={marker} style={styles.place} />}
      <Events />
    </ScrollView>
  );
}

const useStyles = createStyles((scale) => ({
  content: { width: '100%', alignItems: 'center', paddingBottom: homeSizes(scale).SCROLL_STEP - scale.MENU_HEIGHT },
  place: { width: '100%' },
}));
