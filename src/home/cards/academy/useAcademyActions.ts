import { addModal, completeGuidedFtueStep, dispatch, ModalTypes, useAppSelector } from '../../../core';
import { useGameNavigation } from '../../../frame';
import type { HomeAcademy } from '../../../protocol';

/** What the player can do with the academy of his level. */
export const useAcademyActions = (academy: HomeAcademy) => {
  const navigation = useGameNavigation();
  const isBeginner = useAppSelector(({ userAccount }) => userAccount.academyLevel === 1);
  return {
    hasReward: academy.finished && !academy.collected,
    openReward: () => {
      dispatch(addModal({ type: ModalTypes.AcademyRewards, data: { academy } }));
    },
    join: () => {
      if (isBeginner) {
        // With a keyboard he comes here without having scrolled.
        dispatch(completeGuidedFtueStep('scrollHint'));
        dispatch(completeGuidedFtueStep('joinFirstAcademyHint'));
      }
      navigation.navigate('Academy', { academyId: academy.id });
    },
  };
};
