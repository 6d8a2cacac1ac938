import { useAppSelector, useScale } from '../../core';
import type { Bonuses } from '../../protocol';
import { ImageIcon } from '../../ui';
import type { FlipCycle } from '../cycle/FlipCycle';
import { BonusTile } from './BonusTile';
import { paysNow } from './paysNow';

interface SkillBonusProps {
  cycle: FlipCycle;
  bonuses?: Partial<Bonuses['skill']>;
  /** Percent added to every flip of this training. */
  trainingBonus?: number;
}

export function SkillBonus({ cycle, bonuses = {}, trainingBonus = 0 }: SkillBonusProps) {
  const { vspt } = useScale();
  const { specialCards, booster, anniversary } = bonuses;
  const isActive = useAppSelector((state) => paysNow(cycle.table.read(state), 'skill'));
  return (
    <BonusTile
      kind="skill"
      isActive={isActive}
      parts={[
        { bonus: booster, title: 'Booster:', icon: 'BOOSTER_SKILL', height: 8 },
        { bonus: trainingBonus, title: 'Skill Bonus:', icon: 'TRAINING_2X', height: 8 },
        { bonus: specialCards, title: 'Special Bonus:', icon: 'SPECIAL_SEASON_SPECIAL_CARDS_BLING', height: 8 },
        { bonus: anniversary, title: 'Special Bonus:', icon: 'TWO_YEAR_ANNIVERSARY', height: 8 },
      ]}
    >
      <ImageIcon type={trainingBonus ? 'TRAINING_2X' : 'SKILL'} height={vspt(10)} />
    </BonusTile>
  );
}
