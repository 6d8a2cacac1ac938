import { useEffect } from 'react';
import { View } from 'react-native';
import { createStyles, dispatch, HomeNavigationScreens, updateScreen, useAppSelector, useLoad } from '../../core';
import { CloseModalButton, LoadedView, useGameNavigation } from '../../frame';
import { AndroidBackPressEventCatcher, Coverable, PictureBackground } from '../../ui';
import { getAdventCalendar } from '../api';
import { setAdventCalendarItems } from './adventCalendar.slice';
import { GiftCollectModal } from './GiftCollectModal';
import { Tree } from './Tree';

/** A gift for each day of the winter calendar. */
export function AdventCalendarScreen() {
  const styles = useStyles();
  const { goBack } = useGameNavigation();
  const isOpening = useAppSelector(({ adventCalendar }) => adventCalendar.currentlyClaiming !== 0);
  const load = useLoad('gifts', {
    request: getAdventCalendar,
    onAnswer: ({ gifts, currentDay }) => {
      if (gifts) dispatch(setAdventCalendarItems({ gifts, currentDay }));
    },
  });

  useEffect(() => {
    dispatch(updateScreen(HomeNavigationScreens.AdventCalendar));
    return () => void dispatch(setAdventCalendarItems({ currentlyClaiming: 0, freshClaimedGift: 0 }));
  }, []);

  return (
    <PictureBackground name="bg_advent" style={styles.screen}>
      <AndroidBackPressEventCatcher onAndroidBackPress={goBack} />
      <Coverable isCovered={isOpening} style={styles.calendar}>
        <LoadedView load={load}>{() => <Tree />}</LoadedView>
        <View style={styles.close}>
          <CloseModalButton onPress={goBack} />
        </View>
      </Coverable>
      <GiftCollectModal />
    </PictureBackground>
  );
}

const useStyles = createStyles(({ vspt, hspt, notchTop }) => ({
  screen: { flex: 1, width: '100%', backgroundColor: 'rgb(27, 28, 36)' },
  calendar: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', top: notchTop, right: hspt(12), width: vspt(16), height: vspt(16) },
}));
