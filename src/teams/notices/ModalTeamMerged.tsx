import { useEffect } from 'react';
import { markEventRead, ModalTypes, removeModalByType, useAppDispatch } from '../../core';
import { LockerRoom, LockerRoomButton, LockerRoomText, LockerRoomTitle, TeamName, Wreath } from './LockerRoom';
import type { ModalKickedOutProps } from './ModalKickedOut';

export function ModalTeamMerged({ id, team }: Pick<ModalKickedOutProps, 'id' | 'team'>) {
  const dispatch = useAppDispatch();

  useEffect(() => {
    void markEventRead(id);
  }, [id]);

  return (
    <LockerRoom>
      <LockerRoomTitle>YOUR TEAM WAS MERGED</LockerRoomTitle>
      <Wreath logo={team.logo} />
      <LockerRoomText>You are now playing for</LockerRoomText>
      <TeamName>{team.name}</TeamName>
      <LockerRoomButton onPress={() => dispatch(removeModalByType(ModalTypes.TeamMerged))}>CONTINUE</LockerRoomButton>
    </LockerRoom>
  );
}
