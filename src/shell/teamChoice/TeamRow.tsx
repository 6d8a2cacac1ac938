import { Text } from 'react-native';
import { dispatch, post, updateUserProfileItems } from '../../core';
import { setItem } from '../../platform/storage';
import type { TeamRow as Team } from '../../protocol';
import { Touchable } from '../../ui';

export function TeamRow({ team }: { team: Team }) {
  const join = async () => {
    const answer = await post(`teams/${team.id}/join`);
    if (!answer.success) return;
    await setItem('userTeamId', String(team.id));
    dispatch(updateUserProfileItems({ userTeamId: team.id }));
  };
  return (
    <Touchable onPress={join} style={{ padding: 12 }}>
      <Text style={{ color: 'white' }}>{`${team.name} (${team.status})`}</Text>
    </Touchable>
  );
}
