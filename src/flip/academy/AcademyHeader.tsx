import { View } from 'react-native';
import { createStyles, ModalTypes, numberToRoman, openModal, useAppSelector, useScale } from '../../core';
import { AcademyIcon, BackButton, Translation } from '../../ui';
import { TrainingHeaderCourtNumberContainer, TrainingHeaderRankingButtonLayout } from '../components/gameHeader';

function AcademyLevelInfo() {
  const styles = useStyles();
  const { vspt } = useScale();
  const level = useAppSelector(({ userAccount }) => userAccount.academyLevel);
  return (
    <TrainingHeaderCourtNumberContainer contentContainerStyles={styles.badge}>
      <AcademyIcon academyLevel={level} height={vspt(9)} propStyles={styles.icon} />
      <Translation textStyles={styles.name} values={{ level: numberToRoman(level) }}>
        ACADEMY #level#
      </Translation>
    </TrainingHeaderCourtNumberContainer>
  );
}

export function AcademyHeader() {
  const styles = useStyles();
  return (
    <View style={styles.header}>
      <BackButton />
      <AcademyLevelInfo />
      <TrainingHeaderRankingButtonLayout onPress={() => openModal({ type: ModalTypes.AcademyRanking })} />
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  header: { zIndex: 140, alignItems: 'center', width: '100%', marginTop: vspt(8) },
  badge: { flexDirection: 'row' },
  icon: { marginRight: hspt(6) },
  name: text.p7,
}));
