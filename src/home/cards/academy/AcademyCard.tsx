import { type PictureName, useAppSelector } from '../../../core';
import type { HomeAcademy } from '../../../protocol';
import { AcademyIcon, Picture, Translation } from '../../../ui';
import { isAcademyHintShown } from '../../hints/steps';
import { CardBackgroundContainer } from '../CardBackgroundContainer';
import { CardBody, CardButton, CardColumns, CardHeaderContainer, CardMark, CardPlayerAvatar } from '../cardParts';
import { useCardStyles } from '../useCardStyles';
import { useAcademyActions } from './useAcademyActions';

const FIRST = { picture: 'bg_academy_1_card', host: 'bg_player_training_2', title: 'Academy I' } as const;

/** The host waits for the player behind the button. */
const STEPS: Partial<Record<number, { picture: PictureName; host: PictureName; title: string }>> = {
  1: FIRST,
  2: { picture: 'bg_academy_2_card', host: 'bg_player_training_3', title: 'Academy II' },
  3: { picture: 'bg_academy_3_card', host: 'bg_player_training', title: 'Academy III' },
};

function AcademyCardButton({ academy }: { academy: HomeAcademy }) {
  const playerLevel = useAppSelector(({ userAccount }) => userAccount.academyLevel);
  const { join, openReward, hasReward } = useAcademyActions(academy);
  if (playerLevel < academy.level) return <CardMark name="btn_locked" />;
  if (playerLevel > academy.level) return <CardMark name="btn_checked" />;
  if (hasReward) {
    return (
      <CardButton color="green" onPress={openReward}>
        COLLECT
      </CardButton>
    );
  }
  return <CardButton onPress={join}>JOIN</CardButton>;
}

export function AcademyCard({ academy }: { academy: HomeAcademy }) {
  const styles = useCardStyles();
  const isCurrent = useAppSelector(({ userAccount }) => userAccount.academyLevel === academy.level);
  const isHinted = useAppSelector(isAcademyHintShown) && academy.level === 1;
  const { join, openReward, hasReward } = useAcademyActions(academy);
  const { picture, host, title } = STEPS[academy.level] ?? FIRST;
  return (
    <CardBackgroundContainer propStyles={isHinted && styles.hinted}>
      <CardBody label={title} isDisabled={!isCurrent} onPress={hasReward ? openReward : join}>
        <Picture name={picture} resizeMode="cover" style={styles.overPicture} />
        {isCurrent && <Picture name={host} resizeMode="contain" style={styles.fullPicture} />}
      </CardBody>
      <CardHeaderContainer>
        <AcademyIcon academyLevel={academy.level} height={styles.headerIcon.height} />
        <Translation textStyles={styles.headerText}>{title}</Translation>
      </CardHeaderContainer>
      <CardColumns left={<CardPlayerAvatar />}>
        <AcademyCardButton academy={academy} />
      </CardColumns>
    </CardBackgroundContainer>
  );
}
