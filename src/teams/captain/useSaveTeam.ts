import { shallowEqual } from 'react-redux';
import {
  isDoneInAccount,
  carryOut,
  dispatch,
  readState,
  reloadViews,
  showRefusal,
  updateUserAccountItems,
  useBusy,
  useFinish,
} from '../../core';
import { useRenewModal } from '../../frame';
import { saveTeamDetails, type TeamDetails } from '../api';
import { refusedTeamName } from '../founding/teamName';
import { showInProfile } from '../showInProfile';
import { setTeamProfileTeam } from '../teamProfile.slice';

const KEYS = ['name', 'status', 'minRequiredLevel', 'logo'] as const satisfies (keyof TeamDetails)[];

/** The server may trim a name. */
const trimmed = (value: unknown) => (typeof value === 'string' ? value.trim() : value);

/** Whether the account's team already has these details. */
const isSaved = (wanted: TeamDetails) => {
  const { activeTeam } = readState().userAccount;
  return KEYS.every(
    (key) => wanted[key] === undefined || shallowEqual(trimmed(wanted[key]), trimmed(activeTeam?.[key])),
  );
};

/** Saves changes to the player's own team and reloads its profile. `draft` is what he is editing. */
export const useSaveTeam = (draft: TeamDetails, onWrongName: (error: string) => void = () => undefined) => {
  const finishing = useFinish(draft, useRenewModal());
  return useBusy(async (changes: TeamDetails) => {
    const finish = finishing();
    const { activeTeam } = readState().userAccount;
    if (!activeTeam) return;
    const takeOver = () => {
      showInProfile(activeTeam.id, () => {
        const { team } = readState().teamProfile;
        if (team.id) dispatch(setTeamProfileTeam({ ...team, ...changes }));
      });
      if (readState().userAccount.activeTeam?.id !== activeTeam.id) return;
      dispatch(updateUserAccountItems({ activeTeam: changes }));
      // Home names the team, too.
      reloadViews();
    };
    const done = await carryOut({
      name: `save team ${activeTeam.id} ${JSON.stringify(changes)}`,
      sets: changes.logo ? 'logo of the team' : 'details of the team',
      request: () => saveTeamDetails(activeTeam.id, changes),
      hasHappened: (isAccountNew) => isDoneInAccount(isSaved(changes), isAccountNew),
      complain: (refusal, page) => {
        const wrongName = refusedTeamName(refusal.type);
        if (wrongName && page.isOpen()) onWrongName(wrongName);
        else showRefusal(wrongName ? { error: wrongName } : refusal, page);
      },
      onLate: takeOver,
    });
    if (!done) return;
    takeOver();
    finish();
  });
};
