import { Text, View } from 'react-native';
import { createStyles, openPlayerProfile, useAppSelector, useScale } from '../../core';
import { TeamLogo } from '../../emblems';
import { CountryFlag, Place, PlayerInfo, rankingWidths } from '../../frame';
import { MVP_COMPETITION_TYPE, type MvpRank } from '../../protocol';
import {
  hairline,
  type IconName,
  ImageIcon,
  RowHighlight,
  RowRelief,
  Touchable,
  TrophyImage,
  WinnersLight,
} from '../../ui';

/** Horizontal units; the column titles have the same width. */
export const PLAYER_POSITION_CONTAINER_WIDTH = 34;
export const PLAYER_POINTS_CONTAINER_WIDTH = 80;
export const PLAYER_GIFT_CONTAINER_WIDTH = 75;
const RANKINGS_ROW_HEIGHT = 39;

const GIFTS: Partial<Record<number, readonly [icon: IconName, height: number]>> = {
  1: ['MVP_GIFT_GOLD', 16],
  2: ['MVP_GIFT_SILVER', 15],
  3: ['MVP_GIFT_BRONZE', 13],
  4: ['MVP_GIFT_GREEN', 12],
  5: ['MVP_GIFT_GREEN', 12],
};
const ANY_GIFT = ['MVP_GIFT_GREEN', 8] as const;

function PlayerGift({ gift }: { gift?: number }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const [icon, height] = (gift && GIFTS[gift]) || ANY_GIFT;
  return <View style={styles.gift}>{!!gift && <ImageIcon type={icon} height={vspt(height)} />}</View>;
}

interface RankingsRowProps {
  player: MvpRank;
  position: number;
}

/** A player in the MVP rankings. */
export function RankingsRow({ player: { user, team, points, giftType }, position }: RankingsRowProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const isCurrentPlayer = useAppSelector(({ userProfile }) => userProfile.userId === user.id);
  return (
    <Touchable
      activeOpacity={0.7}
      onPress={() => openPlayerProfile(user.id)}
      style={[styles.row, !isCurrentPlayer && styles.panel]}
    >
      <RowRelief />
      {isCurrentPlayer ? <RowHighlight /> : position === 1 && <WinnersLight />}
      {position === 1 && giftType === 1 ? (
        <View style={styles.position}>
          <TrophyImage competitionType={MVP_COMPETITION_TYPE} propStyles={styles.trophy} />
        </View>
      ) : (
        <Place position={position} hasMedals propStyles={styles.position} />
      )}
      <CountryFlag flag={user.flag} />
      <PlayerInfo user={user} isCurrentPlayer={isCurrentPlayer} height={vspt(18)} />
      <View style={styles.team}>
        {team?.logo && (
          <View style={styles.logo}>
            <TeamLogo logo={team.logo} />
          </View>
        )}
      </View>
      <View style={styles.points}>
        <Text style={styles.number}>{points}</Text>
        <ImageIcon type="MVP_POINT" height={vspt(11)} />
      </View>
      <PlayerGift gift={giftType} />
    </Touchable>
  );
}

const useStyles = createStyles((scale) => {
  const { vspt, hspt, text } = scale;
  const cell = { height: '100%', alignItems: 'center', justifyContent: 'center' } as const;
  return {
    row: { width: '100%', height: vspt(RANKINGS_ROW_HEIGHT), flexDirection: 'row', alignItems: 'center' },
    panel: {
      backgroundColor: 'rgba(27, 28, 36, 0.6)',
      borderBottomWidth: hairline,
      borderColor: 'rgba(172, 172, 172, 0.25)',
    },
    position: { ...cell, width: hspt(PLAYER_POSITION_CONTAINER_WIDTH) },
    trophy: { height: vspt(15) },
    team: { ...cell, width: rankingWidths(scale).TEAM_LOGO_CONTAINER_WIDTH },
    logo: { height: vspt(13), aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
    points: {
      ...cell,
      width: hspt(PLAYER_POINTS_CONTAINER_WIDTH),
      flexDirection: 'row',
      columnGap: hspt(3),
      backgroundColor: 'rgba(255, 255, 255, 0.2)',
    },
    number: text.h7small,
    gift: { ...cell, width: hspt(PLAYER_GIFT_CONTAINER_WIDTH) },
  };
});
