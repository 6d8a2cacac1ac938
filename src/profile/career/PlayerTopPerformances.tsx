import { createStyles, useScale } from '../../core';
import { TeamLogo } from '../../emblems';
import { Flag } from '../../ui';
import { ProfileRowBackground } from '../cards';
import type { Career } from '../playerProfile.slice';
import { Performance } from './Performance';

function TeamEmblem({ team }: Pick<Career['topPerformances'][number], 'team'>) {
  const { vspt, boxShrink } = useScale();
  return team.nationalTeam ? (
    <Flag type={team.flag} propStyles={{ height: vspt(29) }} />
  ) : (
    <TeamLogo logo={team.logo} propStyles={{ height: vspt(33) * boxShrink }} />
  );
}

/** There is room for three. */
const SHOWN = 3;

export function PlayerTopPerformances({ topPerformances }: Pick<Career, 'topPerformances'>) {
  const styles = useStyles();
  return (
    <ProfileRowBackground hasBottomRadius propStyles={styles.band}>
      {topPerformances.slice(0, SHOWN).map(({ points, team }, index) => (
        <Performance key={index} points={points} flag={team.flag} name={team.name}>
          <TeamEmblem team={team} />
        </Performance>
      ))}
    </ProfileRowBackground>
  );
}

const useStyles = createStyles(() => ({ band: { flexDirection: 'row', justifyContent: 'center' } }));
