import { StyleSheet } from 'react-native';
import { useAppSelector, useTranslation, useValentinesSeasonAsset } from '../../../core';
import { useGameNavigation } from '../../../frame';
import { type HomeTraining, TRAINING_TYPES, VALENTINES_SEASON_NUMBER } from '../../../protocol';
import { ImageIcon, LinearGradient, Picture, Translation } from '../../../ui';
import { CardBackgroundContainer } from '../CardBackgroundContainer';
import { CardBody, CardColumns, CardFigure, CardHeaderContainer, CardPlayerAvatar } from '../cardParts';
import { trainingPictures } from '../cardPictures';
import { useCardStyles } from '../useCardStyles';
import { TrainingCardButton } from './TrainingCardButton';

const BLUE = ['rgba(54, 115, 160, 0.8)', 'rgba(6, 67, 112, 0.8)'] as const;
const RED = ['rgba(160, 54, 54, 0.8)', 'rgba(112, 6, 6, 0.8)'] as const;

/** The background during the trainings event. */
function EventBackground() {
  const isRed = useAppSelector(({ userAccount }) => userAccount.season.number === VALENTINES_SEASON_NUMBER);
  return <LinearGradient colors={isRed ? RED : BLUE} style={StyleSheet.absoluteFill} />;
}

function EventShapes() {
  const name = useValentinesSeasonAsset('bg_trainings_event_card_shapes');
  return <Picture name={name} resizeMode="stretch" style={useCardStyles().overPicture} />;
}

function CardIcon() {
  return (
    <CardFigure name={useTranslation('Training')}>
      <ImageIcon type="TRAINING_2X" height="96%" />
    </CardFigure>
  );
}

export function TrainingCard({ training }: { training: HomeTraining }) {
  const styles = useCardStyles();
  const navigation = useGameNavigation();
  const { id, type, finished, hasReward } = training;
  const { court, player } = trainingPictures(training);
  const isEvent = type !== TRAINING_TYPES.REGULAR && (!finished || hasReward);
  const open = () => navigation.navigate('Training', { trainingId: id });
  return (
    <CardBackgroundContainer>
      <CardBody label="Training" onPress={open}>
        <Picture name={court} resizeMode="cover" style={styles.overPicture} />
        {isEvent && <EventBackground />}
        <Picture name={player} resizeMode="contain" style={styles.fullPicture} />
        {isEvent && <EventShapes />}
      </CardBody>
      <CardHeaderContainer>
        <ImageIcon isSilent type="SKILL" height={styles.trophy.height} />
        <Translation textStyles={styles.headerText}>Training</Translation>
      </CardHeaderContainer>
      <CardColumns left={<CardPlayerAvatar />} right={<CardIcon />}>
        <TrainingCardButton training={training} onOpen={open} />
      </CardColumns>
    </CardBackgroundContainer>
  );
}
