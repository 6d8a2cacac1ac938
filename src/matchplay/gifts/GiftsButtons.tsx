import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { createStyles, type FlipPlace, setPressedDirection, useAppDispatch, useAppSelector } from '../../core';
import { DirectionButtons } from '../../flip';
import type { Candidate } from '../../protocol';
import { AndroidBackPressEventCatcher, BackButton } from '../../ui';
import { sendGift } from './sendGift';

export interface GiftsButtonsProps {
  place: FlipPlace;
  players: readonly Candidate[];
}

/** A candidate is chosen with the button below him or by his card. A gift that could not be sent opens the way back. */
export function GiftsButtons({ place, players }: GiftsButtonsProps) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const selectedDirection = useAppSelector(({ giftsScreen }) => giftsScreen.selectedDirection);
  const selectedPlayer = useAppSelector(({ giftsScreen }) => giftsScreen.selectedPlayer);
  const isBusy = useRef(false);
  const [hasFailed, setHasFailed] = useState(false);

  const choose = async (direction: number) => {
    const candidate = players[direction - 1];
    if (isBusy.current) return;
    if (!candidate) {
      dispatch(setPressedDirection(0));
      return;
    }
    isBusy.current = true;
    isBusy.current = await sendGift(place, candidate, direction);
    setHasFailed(!isBusy.current);
  };
  const chooseByCard = useEffectEvent(choose);
  useEffect(() => {
    if (selectedPlayer) void chooseByCard(selectedPlayer);
  }, [selectedPlayer]);

  const leave = () => {
    if (!isBusy.current && navigation.isFocused()) navigation.goBack();
  };

  return (
    <>
      <DirectionButtons straight selectedDirection={selectedDirection} onPress={choose} />
      {hasFailed && (
        <>
          <BackButton onPress={leave} propStyles={styles.back} />
          <AndroidBackPressEventCatcher onAndroidBackPress={leave} />
        </>
      )}
    </>
  );
}

const useStyles = createStyles(({ notchTop }) => ({ back: { top: notchTop } }));
