import { createStyles, type GuidedFtueStep, useScale } from '../../core';
import { OUTCOME_TYPES } from '../../protocol';
import { type IconName, Translation } from '../../ui';

type Icon = readonly [type: IconName, height: number];

export interface Explanation {
  step: GuidedFtueStep;
  icons: readonly Icon[];
  text: string;
}

const SKILL: Icon = ['SKILL', 8];
const POSSESSION: Icon = ['POSSESSION', 6];

/** By the outcome of the flip. */
export const EXPLANATIONS: Partial<Record<number, Explanation>> = {
  [OUTCOME_TYPES.OUTCOME_3X_SKILL]: {
    step: 'outcomeSkillInfo',
    icons: [SKILL, ['LEVEL', 8], POSSESSION],
    text: '#icon#<b>SKILL</b> helps you grow your #icon#<b>LEVEL</b>. #newLine# A higher level helps you add more #icon#Possession.',
  },
  [OUTCOME_TYPES.OUTCOME_SHOOT]: {
    step: 'outcomeShootInfo',
    icons: [POSSESSION, SKILL],
    text: `Attempt a <b>JUMP SHOT</b> at your opponent's basket #newLine# to gain more #icon#<b>POSSESSION</b> and #icon#<b>SKILL</b>`,
  },
  [OUTCOME_TYPES.OUTCOME_SHIELD]: {
    step: 'outcomeShieldInfo',
    icons: [['SHIELD', 7]],
    text: '#icon#<b>SHIELDS</b> protect you whenever #newLine# opponents attempt a jump shot at your basket',
  },
  [OUTCOME_TYPES.OUTCOME_POSSESSION]: {
    step: 'outcomePossessionInfo',
    icons: [POSSESSION],
    text: '#icon#<b>POSSESSION</b> helps you overtake opponents #newLine# and advance towards first place.',
  },
  [OUTCOME_TYPES.OUTCOME_HELP_A_PLAYER]: {
    step: 'outcomeGiftsInfo',
    icons: [['GIFT', 7]],
    text: 'Help teammates by sending them #icon#<b>GIFTS</b>',
  },
};

export function Message({ icons, text }: Explanation) {
  const styles = useStyles();
  const { vspt } = useScale();
  const shown = icons.map(([type, height]) => ({ type, propStyles: { height: vspt(height) } }));
  return (
    <Translation icons={shown} textStyles={styles.text}>
      {text}
    </Translation>
  );
}

const useStyles = createStyles(({ text }) => ({
  text: { ...text.p7small, color: 'black', textAlign: 'center', letterSpacing: -0.4 },
}));
