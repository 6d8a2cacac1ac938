import { completeGuidedFtueStep, dispatch, ModalTypes, openModal, useAppSelector } from '../../../core';
import { useGameNavigation } from '../../../frame';
import type { HomeAcademy } from '../../../protocol';

/** The actions for the academy of the player's level. */
export const useAcademyActions = (academy: HomeAcademy) => {
  const navigation = useGameNavigation();
  const isBeginner = useAppSelector(({ userAccount }) => userAccount.academyLevel === 1);
  return {
    hasReward: academy.finished && !academy.collected,
    openReward: () => openModal({ type: ModalTypes.AcademyRewards, data: { academy } }),
    join: () => {
      if (isBeginner) {
        // With a keyboard the player can get here without scrolling.
        dispatch(completeGuidedFtueStep('scrollHint'));
        dispatch(completeGuidedFtueStep('joinFirstAcademyHint'));
      }
      navigation.navigate('Academy', { academyId: academy.id });
    },
  };
};
