import { carryOut, dispatch, get, post, readState, setTeamKitEdit } from '../../core';
import { saveDetails } from './saveDetails';
import { editedAvatar } from './shirtOptions';

/** The message of a refusal or failure; undefined after a success. */
type Failure = string | undefined;

export const saveAvatar = async (onSave?: () => void): Promise<Failure> => {
  let failure: Failure;
  const isSaved = await saveDetails({ userAvatar: editedAvatar(readState()) }, ({ error }) => (failure = error));
  if (isSaved) onSave?.();
  return failure;
};

export const saveTeamKit = async (): Promise<Failure> => {
  let failure: Failure;
  const { shirt } = readState().shirtEditorModal;
  const teamShirt = { ...shirt, pattern: shirt.pattern || 1 };
  const done = await carryOut({
    name: `team shirt ${JSON.stringify(teamShirt)}`,
    request: () => post('teams/recommended-shirt', { teamShirt }),
    hasHappened: async () => {
      const saved = (await get('teams/recommended-shirt')).shirt;
      return !!saved && Object.entries(teamShirt).every(([part, value]) => value === { ...saved }[part]);
    },
    complain: ({ error }) => (failure = error),
  });
  if (done) dispatch(setTeamKitEdit(false));
  return failure;
};
