import { useEffect } from 'react';
import { markEventRead } from '../../core';
import { useCloseModal } from '../../frame';
import type { UserEventOf } from '../../protocol';
import { LockerRoom, LockerRoomButton, LockerRoomText, LockerRoomTitle, TeamName, Wreath } from './LockerRoom';

export function ModalTeamMerged({ id, team }: UserEventOf<'TEAM_MERGED'>) {
  const close = useCloseModal();

  useEffect(() => {
    void markEventRead(id);
  }, [id]);

  return (
    <LockerRoom>
      <LockerRoomTitle>YOUR TEAM WAS MERGED</LockerRoomTitle>
      <Wreath team={team} />
      <LockerRoomText>You are now playing for</LockerRoomText>
      <TeamName>{team.name}</TeamName>
      <LockerRoomButton onPress={close}>CONTINUE</LockerRoomButton>
    </LockerRoom>
  );
}
