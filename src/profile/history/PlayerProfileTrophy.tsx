import type { Trophy } from '../../protocol';
import { ProfileHistoryTrophy } from './ProfileHistoryTrophy';

export function PlayerProfileTrophy({ trophy }: { trophy: Trophy; seasonNumber: number }) {
  return <ProfileHistoryTrophy trophy={trophy} />;
}
