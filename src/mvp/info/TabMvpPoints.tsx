/*
 * Explains how points are earned: an intro and a row per action in the framed box, then notes on
 * training and the rankings below it. Everything comes from constants, so the tab needs no request
 * or store. `Translation` receives the icon, the tag style and the day for the marks in its texts.
 * The day is one less than `MAX_MATCHDAYS`: a maximum of 28 would give 27.
 */
import { ScrollView, Text, View } from 'react-native';
import { createStyles, MAX_MATCHDAYS, useScale } from '../../core';
import { ImageIcon, Translation } from '../../ui';
import { InfoBox, InfoRow, ORANGE } from './InfoTable';

/**
 * Pairs of title and text in the order shown. The title is also the row's key, so it has to stay
 * unique. The points are not part of the table: each row shows the same +2, and an action worth
 * another number would need its own value here.
 */
const ACTIONS = [
  ['PLAY!', 'Be part of the match'],
  ['SHOOT!', 'Shoot at least once'],
  ['SCORE!', 'You score at least one basket'],
  ['WIN!', 'Your team wins the match'],
  ['ATTACK!', 'Your team scores more than 100 points'],
  ['DEFEND!', 'Your team concedes less than 100 points'],
] as const;

/** How MVP points are earned. */
export function TabMvpPoints() {
  const styles = useStyles();
  const { vspt } = useScale();
  // One entry for the single `#icon#` in each of the two texts that use it.
  const point = [{ type: 'MVP_POINT' as const, propStyles: { height: vspt(8) } }];
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <InfoBox>
        <View style={styles.intro}>
          <Translation textContainer textStyles={styles.text}>
            {'<b>MVP</b> is a seasonal competition that rewards your performance in matches'}
          </Translation>
          <Translation icons={point} textStyles={styles.title}>
            HOW TO GET #icon# POINTS
          </Translation>
        </View>
        {ACTIONS.map(([title, info], index) => (
          <InfoRow
            key={title}
            title={title}
            info={info}
            isHighlighted={index % 2 === 0}
            end={
              <View style={styles.worth}>
                <Text style={styles.points}>+2</Text>
                <ImageIcon type="MVP_POINT" height={vspt(9)} />
              </View>
            }
          />
        ))}
      </InfoBox>
      <View style={styles.foot}>
        <Translation icons={point} tagStyles={ORANGE} textStyles={styles.text}>
          {'Get extra #icon# Points from <b>TRAINING</b>'}
        </Translation>
        <Translation textStyles={styles.text} values={{ day: MAX_MATCHDAYS - 1 }}>
          MVP Rankings access is made only if you reach minimum 260 MVP points until Day #day# of the Season.
        </Translation>
      </View>
    </ScrollView>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  page: { paddingBottom: vspt(6) },
  intro: { alignItems: 'center', paddingVertical: vspt(5), paddingHorizontal: hspt(16), rowGap: vspt(4) },
  text: { ...text.p8, textAlign: 'center' },
  title: text.h8,
  worth: { flexDirection: 'row', alignItems: 'center', columnGap: hspt(3) },
  points: text.h7small,
  foot: { alignItems: 'center', rowGap: vspt(3), paddingHorizontal: hspt(20) },
}));
