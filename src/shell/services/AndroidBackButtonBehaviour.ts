import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import {
  addModal,
  chooseTeamFilterMenu,
  dispatch,
  type GameScreen,
  HomeNavigationScreens,
  type ModalType,
  ModalTypes,
  readState,
  removeModal,
  setTeamProfileTransferTeam,
  toggleAndroidBackPressEventFired,
  toggleSearchTeamFiltersMenu,
  useAppSelector,
} from '../../core';
import { onBackPress } from '../../platform/backButton';
import type { RootState } from '../../store';

/** These have pages of their own to go back through. */
const MODALS_THAT_ANSWER: readonly string[] = [
  ModalTypes.DailyRewards,
  ModalTypes.TeamRankings,
  ModalTypes.Mvp,
  ModalTypes.KickedOut,
  ModalTypes.PlayerProfile,
  ModalTypes.TeamProfile,
  ModalTypes.Chat,
  ModalTypes.TrainingCourtLevelUp,
  ModalTypes.TakeOverTeam,
  ModalTypes.LevelUp,
  ModalTypes.Shop,
] satisfies ModalType[];

const SCREENS_THAT_ANSWER: readonly string[] = [
  HomeNavigationScreens.Gifts,
  HomeNavigationScreens.Shooting,
  HomeNavigationScreens.AdventCalendar,
] satisfies GameScreen[];

/** Whoever answers the signal lowers it; one that nobody answers must not stand in the way of the next press. */
const signalBackPress = (onNobody?: () => void) => {
  dispatch(toggleAndroidBackPressEventFired(true));
  setTimeout(() => {
    if (!readState().common.androidBackPressEventFired) return;
    dispatch(toggleAndroidBackPressEventFired(false));
    onNobody?.();
  });
};

const askToLeave = () => {
  dispatch(addModal({ type: ModalTypes.ExitApp }));
};

const closeModal = (type: string, { teamProfile, teamTransfers }: RootState) => {
  if (teamProfile.transferTeamId) dispatch(setTeamProfileTransferTeam(0));
  else if (teamTransfers.chosenTeamFilterMenu) dispatch(chooseTeamFilterMenu(null));
  else if (teamTransfers.isTeamFilterMenu) dispatch(toggleSearchTeamFiltersMenu(false));
  else if (MODALS_THAT_ANSWER.includes(type)) signalBackPress();
  // The reward has to be collected first.
  else if (type !== ModalTypes.CompetitionReward) dispatch(removeModal());
};

interface ScreenStack {
  canGoBack: () => boolean;
  goBack: () => void;
}

/** What lies on top goes first; the last step out of the game is asked about. */
export const goBackOneStep = (screens?: ScreenStack) => {
  const state = readState();
  const { common, homeScreen, navigation, userProfile } = state;
  // Where the player chooses a team, the store still names the last game screen.
  const screen = userProfile.userTeamId ? navigation.screen : '';
  const modal = state.modalSystem.modals.at(-1);
  // The question which device plays covers everything, and only an answer leads on.
  if (common.multipleSession) return;
  if (modal) closeModal(modal.type, state);
  else if (SCREENS_THAT_ANSWER.includes(screen)) signalBackPress();
  else if (screen === HomeNavigationScreens.Home && homeScreen.competitionsList) signalBackPress(askToLeave);
  else if (screen !== HomeNavigationScreens.Home && screens?.canGoBack()) screens.goBack();
  else askToLeave();
};

export function AndroidBackButtonBehaviour() {
  const screens = use(NavigationContainerRefContext);
  const screen = useAppSelector(({ navigation }) => navigation.screen);
  // The newest listener is asked first, and on each new screen it must be this one, not the navigation's own.
  useEffect(
    () =>
      onBackPress(() => {
        goBackOneStep(screens);
        return true;
      }),
    [screens, screen],
  );
  return null;
}
