import { Text, View } from 'react-native';
import { createStyles, dateOf, months } from '../../core';
import { Picture, Translation } from '../../ui';

/** Shown in place of matches for which the player is not qualified. */
export function CompetitionNotQualified({ info = '' }: { info?: string }) {
  const styles = useStyles();
  return (
    <View style={styles.pane}>
      <Picture name="modal_lamps" style={styles.lamps} />
      <Translation textStyles={styles.title}>NOT QUALIFIED</Translation>
      {info !== '' && <Translation textStyles={styles.info}>{info}</Translation>}
    </View>
  );
}

function Day({ date }: { date: Date }) {
  const styles = useStyles();
  return (
    <>
      <Translation textStyles={styles.title}>STARTS ON</Translation>
      <Text style={styles.title}>{` ${date.getDate()} `}</Text>
      <Translation textStyles={[styles.title, styles.month]}>{months[date.getMonth()]}</Translation>
    </>
  );
}

/** The first day, if it is known. */
export function StartDate({ startAt }: { startAt?: string }) {
  const styles = useStyles();
  return (
    <View style={styles.start}>
      {startAt ? <Day date={dateOf(startAt)} /> : <Translation textStyles={styles.title}>NOT STARTED</Translation>}
    </View>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  pane: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: '6%' },
  lamps: { position: 'absolute', top: 0, right: 0, left: 0 },
  title: text.h6small,
  info: { ...text.p7small, marginTop: vspt(5), letterSpacing: -0.7 },
  start: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingTop: vspt(45) },
  month: { textTransform: 'uppercase' },
}));
