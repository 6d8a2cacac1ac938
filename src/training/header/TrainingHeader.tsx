import { StyleSheet, View } from 'react-native';
import { createStyles, ModalTypes, openModal, useAppSelector } from '../../core';
import { TrainingHeaderRankingButtonLayout } from '../../flip';
import { BackButton, Picture } from '../../ui';
import { TRAINING_TYPES } from '../../protocol';
import { TrainingCourtNumber } from './TrainingCourtNumber';
import { TrainingOnlinePlayersCount } from './TrainingOnlinePlayersCount';
import { TrainingQualifiersProgress } from './TrainingQualifiersProgress';
import { TrainingRoundStatus } from './TrainingRoundStatus';

export function TrainingHeader() {
  const styles = useStyles();
  const isQualifier = useAppSelector(({ trainingScreen }) => trainingScreen.training.type === TRAINING_TYPES.QUALIFIER);
  return (
    <View style={styles.header}>
      <BackButton />
      {isQualifier ? (
        <TrainingQualifiersProgress />
      ) : (
        <>
          <TrainingRoundStatus />
          <TrainingCourtNumber />
        </>
      )}
      <View style={styles.mates}>
        <Picture name="training_mates" resizeMode="contain" style={StyleSheet.absoluteFill} />
      </View>
      <TrainingHeaderRankingButtonLayout
        isDisabled={isQualifier}
        onPress={() => openModal({ type: ModalTypes.TrainingRanking })}
      />
      <TrainingOnlinePlayersCount />
    </View>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  header: { zIndex: 140, alignItems: 'center', width: '100%', marginTop: vspt(16), pointerEvents: 'box-none' },
  /** Their fingers hang over the plate's upper edge. */
  mates: { position: 'absolute', top: -vspt(15), width: '100%', height: vspt(19), pointerEvents: 'none' },
}));
