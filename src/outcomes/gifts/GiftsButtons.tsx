import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type RaceId, translate, useAppSelector } from '../../core';
import { DirectionButtons } from '../../flip';
import { rewardKind } from '../../frame';
import type { Candidate } from '../../protocol';
import { WayOut } from '../scene/WayOut';
import { sendGift } from './sendGift';

interface GiftsButtonsProps {
  raceId: RaceId;
  /** By the direction of their buttons. */
  candidates: Partial<Record<number, Candidate>>;
}

const spokenCandidate = ({ user, rewardType }: Candidate) =>
  `${user.playerUsername}, ${translate(rewardKind(rewardType).name)}`;

/** Chooses a candidate by his button or his card. If the gift could not be sent, a way back appears. */
export function GiftsButtons({ raceId, candidates }: GiftsButtonsProps) {
  const navigation = useNavigation();
  const selectedDirection = useAppSelector(({ giftsScreen }) => giftsScreen.selectedDirection);
  const selectedPlayer = useAppSelector(({ giftsScreen }) => giftsScreen.selectedPlayer);
  const isBusy = useRef(false);
  const [hasFailed, setHasFailed] = useState(false);

  const leave = () => {
    if (!isBusy.current && navigation.isFocused()) navigation.goBack();
  };

  const choose = async (direction: number) => {
    const candidate = candidates[direction];
    if (!candidate || isBusy.current) return;
    isBusy.current = true;
    const result = await sendGift(raceId, candidate, direction, leave);
    isBusy.current = result === 'shown';
    if (result === 'sent') leave();
    setHasFailed(!isBusy.current);
  };
  const chooseByCard = useEffectEvent(choose);
  useEffect(() => {
    if (selectedPlayer) void chooseByCard(selectedPlayer);
  }, [selectedPlayer]);

  const names = Object.fromEntries(
    Object.entries(candidates).map(([direction, candidate]) => [direction, candidate && spokenCandidate(candidate)]),
  );
  return (
    <>
      <DirectionButtons names={names} straight selectedDirection={selectedDirection} onPress={choose} />
      {hasFailed && <WayOut selectedDirection={selectedDirection} onPress={leave} />}
    </>
  );
}
