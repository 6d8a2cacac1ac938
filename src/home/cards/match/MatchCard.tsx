import { View } from 'react-native';
import { createStyles } from '../../../core';
import { AnimatedAlert, Picture } from '../../../ui';
import { CardBackgroundContainer } from '../CardBackgroundContainer';
import { CardBody, CardColumns } from '../cardParts';
import { matchPictures } from '../cardPictures';
import { useCardStyles } from '../useCardStyles';
import type { ShownMatch } from '../../homeScreen.slice';
import { CardHeader } from './CardHeader';
import { CardTeam } from './CardTeam';
import { MatchCardButton, useOpenMatch } from './MatchCardButton';

interface MatchCardProps {
  match: ShownMatch;
  /** The first-time hint points at it. */
  isHinted: boolean;
}

export function MatchCard({ match, isHinted }: MatchCardProps) {
  const shared = useCardStyles();
  const styles = useStyles();
  const { open } = useOpenMatch(match.id);
  const { homeTeam, awayTeam, hasReward, finished, showRewardAlert } = match;
  const { court, player } = matchPictures(match);
  return (
    <CardBackgroundContainer propStyles={isHinted && shared.hinted}>
      <CardBody label={`${homeTeam.name} - ${awayTeam.name}`} onPress={open}>
        <Picture name={court} resizeMode="cover" style={shared.overPicture} />
        <Picture name={player} resizeMode="contain" style={shared.fullPicture} />
      </CardBody>
      <CardHeader {...match} />
      <CardColumns left={<CardTeam team={homeTeam} />} right={<CardTeam team={awayTeam} />}>
        <MatchCardButton match={match} />
        {hasReward && finished && showRewardAlert && (
          <View style={styles.alert}>
            <AnimatedAlert />
          </View>
        )}
      </CardColumns>
    </CardBackgroundContainer>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  // On the button's corner.
  alert: { position: 'absolute', bottom: vspt(20), right: -hspt(12), pointerEvents: 'none' },
}));
