import { ScrollView } from 'react-native';
import type { Loaded } from '../../core';
import { LoadedView, ProfileTrophy } from '../../frame';
import type { Trophy } from '../../protocol';
import { ProfileSectionBg, SectionTitle, TrophyShelf } from '../cards';
import type { Career } from '../playerProfile.slice';
import { MvpTrophy } from './MvpTrophy';
import { PlayerTopPerformances } from './PlayerTopPerformances';

function PlayerTrophies({ trophies }: Pick<Career, 'trophies'>) {
  const draw = (trophy: Trophy) => <ProfileTrophy key={trophy.name} trophy={trophy} />;
  return (
    <TrophyShelf hasBottomRadius isCareer trophies={trophies} draw={draw}>
      <MvpTrophy trophies={trophies} />
    </TrophyShelf>
  );
}

/** What a player has achieved over all seasons. */
export function TabCareer({ load }: { load: Loaded<Career> }) {
  return (
    <LoadedView load={load}>
      {({ trophies, topPerformances }) => (
        <ScrollView directionalLockEnabled>
          <ProfileSectionBg>
            <SectionTitle>TROPHIES</SectionTitle>
            <PlayerTrophies trophies={trophies} />
          </ProfileSectionBg>
          <ProfileSectionBg>
            <SectionTitle>CAREER</SectionTitle>
            <PlayerTopPerformances topPerformances={topPerformances} />
          </ProfileSectionBg>
        </ScrollView>
      )}
    </LoadedView>
  );
}
