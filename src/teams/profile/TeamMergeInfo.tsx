import { ScrollView, StyleSheet, View } from 'react-native';
import { createStyles } from '../../core';
import { hasFacebook } from '../../platform/facebook';
import { Translation } from '../../ui';

const WHAT_TO_DO = [
  ...(hasFacebook ? ['Invite friends to your team; use the invite link in the Friends section'] : []),
  'Invite players from other teams; Facebook groups are a good source during Transfers window',
  'Move to another team with at least 12 players',
];

const OTHERWISE = [
  "We'll help you! At the end of the season, your team will be merged with other incomplete teams to form a strong, active team",
];

function CompetionInfo({ title, list }: { title: string; list: string[] }) {
  const styles = useStyles();
  return (
    <View>
      <Translation textStyles={styles.heading}>{title}</Translation>
      {list.map((point) => (
        <View key={point} style={styles.point}>
          <Translation textStyles={styles.text}>{'• '}</Translation>
          <Translation textStyles={[styles.text, styles.pointText]}>{point}</Translation>
        </View>
      ))}
    </View>
  );
}

/** Explains what happens to a team with too few players. */
export function TeamMergeInfo() {
  const styles = useStyles();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Translation textStyles={styles.rule}>
        Teams with less than 12 players will be merged at the end of the season.
      </Translation>
      <CompetionInfo title="What can I do?" list={WHAT_TO_DO} />
      <CompetionInfo title="What if I don't?" list={OTHERWISE} />
    </ScrollView>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  page: {
    ...StyleSheet.absoluteFill,
    borderBottomLeftRadius: vspt(3),
    borderBottomRightRadius: vspt(3),
    backgroundColor: 'rgb(27, 28, 36)',
  },
  content: { gap: vspt(10), paddingVertical: vspt(12), paddingHorizontal: hspt(20) },
  rule: { ...text.h7, textAlign: 'left' },
  heading: { ...text.h7, marginBottom: vspt(3), textAlign: 'left' },
  point: { flexDirection: 'row', marginBottom: vspt(4) },
  text: { ...text.p7, textAlign: 'left' },
  pointText: { flex: 1 },
}));
