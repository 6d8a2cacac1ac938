/*
 * Explains the boosters, one row each, with the rule of using one at a time as an alert below.
 * Names and icons come from `BOOSTERS`, which the cards use too, so a change there reaches both;
 * only the explanations are held here.
 */
import { ScrollView, View } from 'react-native';
import { createStyles, useScale } from '../../core';
import type { BoosterType } from '../../protocol';
import { GlowAlert, ImageIcon, Translation } from '../../ui';
import { BOOSTERS } from '../cards/rewardLooks';
import { InfoBox, InfoRow } from './InfoTable';

/**
 * Sets the order of the rows. The compiler accepts a list that leaves a booster out, so a new one
 * has to be added by hand. The percentages are fixed text and do not follow the `amountPercentage`
 * shown on the cards.
 */
const EFFECTS: readonly (readonly [BoosterType, string])[] = [
  ['boosterEnergy', 'When active, it will give you unlimited Energy for a limited time'],
  [
    'boosterPossession',
    'When active, it will increase the Possession added in Match/Training with 50% for a limited time',
  ],
  ['boosterSkill', 'When active, it will increase the Skill gained in Match/Training with 100% for a limited time'],
];

/** What the boosters do. */
export function TabRewards() {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <ScrollView>
      <InfoBox>
        <Translation textStyles={styles.title}>Special rewards:</Translation>
        {EFFECTS.map(([type, info], index) => (
          <InfoRow
            key={type}
            title={BOOSTERS[type].name}
            info={info}
            isHighlighted={index % 2 === 0}
            start={
              <View style={styles.icon}>
                <ImageIcon type={BOOSTERS[type].icon} height={vspt(16)} />
              </View>
            }
          />
        ))}
      </InfoBox>
      <GlowAlert type="orange" propStyles={styles.alert}>
        <Translation textStyles={styles.text}>Boosters can be only used one by one!</Translation>
      </GlowAlert>
    </ScrollView>
  );
}

/**
 * The fixed width of `icon` keeps the words aligned from row to row, however wide each picture is.
 */
const useStyles = createStyles(({ vspt, hspt, text }) => ({
  title: { ...text.h7small, marginVertical: vspt(5), textAlign: 'center' },
  icon: { width: hspt(60), marginRight: hspt(8), alignItems: 'center' },
  alert: { marginHorizontal: hspt(6) },
  text: text.p8,
}));
