import { View } from 'react-native';
import { createStyles, useAppSelector } from '../../core';
import { TeamLogo } from '../../emblems';
import { CloseModalButton, CompetitionHeaderContainer, useCloseModal } from '../../frame';
import { Flag, FitText, hardTextShadow, Picture, PictureBackground, Translation } from '../../ui';
import { playOf } from '../usePlay';
import type { RankingSide } from './RankingRow';

function Title() {
  const styles = useStyles();
  const number = useAppSelector((state) => playOf(state).number ?? 0);
  return (
    <View accessibilityRole="header" style={styles.bar}>
      <Translation textStyles={styles.title} values={{ number }}>
        MATCHPLAY #number#
      </Translation>
      <CloseModalButton onPress={useCloseModal()} />
    </View>
  );
}

/** The side whose possession is ranked. */
export function MatchPlayRankingHeader({ isAwayTeam, isUserTeamAway }: RankingSide) {
  const styles = useStyles();
  const team = useAppSelector(({ matchScreen: { match } }) => (isAwayTeam ? match.awayTeam : match.homeTeam));
  const isRed = isAwayTeam && !isUserTeamAway;
  return (
    <CompetitionHeaderContainer bgUri="bg_team_profile_header" bar={<Title />}>
      <PictureBackground name="bg_matchplay_ranking" style={styles.possession}>
        <Picture name={isRed ? 'icon_gift_possession_red' : 'icon_gift_possession'} style={styles.ball} />
      </PictureBackground>
      {team && (
        <View style={styles.team}>
          <View style={styles.emblem}>
            {team.nationalTeam ? <Flag type={team.flag} propStyles={styles.flag} /> : <TeamLogo logo={team.logo} />}
          </View>
          <FitText style={styles.name}>{team.name}</FitText>
        </View>
      )}
    </CompetitionHeaderContainer>
  );
}

const useStyles = createStyles(({ vspt, hspt, text, MODAL_HEADER_BAR_HEIGHT }) => ({
  bar: {
    height: MODAL_HEADER_BAR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(21, 22, 28, 0.6)',
  },
  title: { ...text.p7, textTransform: 'capitalize' },
  possession: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    height: '123%',
    aspectRatio: 450 / 564,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ball: { width: '50%', aspectRatio: 273 / 192 },
  team: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  emblem: { height: vspt(23), alignItems: 'center', justifyContent: 'center' },
  flag: { height: vspt(23) },
  name: { ...text.p7, ...hardTextShadow, marginLeft: hspt(6) },
}));
