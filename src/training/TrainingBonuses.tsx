import { useAppSelector } from '../core';
import { type FlipCycle, PossessionBonus, SkillBonus } from '../flip';

/** Percent: trainings pay twice the skill. */
const TRAINING_BONUS = 100;

/** The tiles with the player's bonuses. */
export function TrainingBonuses({ cycle }: { cycle: FlipCycle }) {
  const isFinished = useAppSelector(({ trainingScreen }) => trainingScreen.training.finished);
  const isNotStarted = useAppSelector(({ trainingScreen }) => trainingScreen.isTrainingNotStarted);
  const { possession, skill } = useAppSelector(({ trainingScreen }) => trainingScreen.bonuses);
  if (isFinished) return null;
  return (
    <>
      <PossessionBonus cycle={cycle} bonuses={possession} hasStarted={!isNotStarted} />
      <SkillBonus cycle={cycle} bonuses={skill} trainingBonus={TRAINING_BONUS} />
    </>
  );
}
