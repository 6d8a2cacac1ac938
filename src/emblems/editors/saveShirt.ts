import {
  addModal,
  catchHandler,
  dispatch,
  getErrorMessage,
  ModalTypes,
  openModal,
  post,
  readState,
  removeModalByType,
  setTeamKitEdit,
  updateUserProfileItems,
} from '../../core';
import { setItem } from '../../platform/storage';
import { editedAvatar } from './shirtOptions';

/** The message of a save that was refused or failed; undefined when all went well. */
type Failure = string | undefined;

/** The own profile opens afresh, with the new name or look. */
export const reopenProfile = () => {
  if (openModal(readState().modalSystem)?.type !== ModalTypes.PlayerProfile) return;
  dispatch(removeModalByType(ModalTypes.PlayerProfile));
  dispatch(addModal({ type: ModalTypes.PlayerProfile }));
};

export const saveAvatar = async (onSave = reopenProfile): Promise<Failure> => {
  const userAvatar = editedAvatar(readState());
  try {
    const answer = await post('user/details', { userAvatar });
    if (!answer.success) return answer.error;
  } catch (error) {
    catchHandler(error, 'user/details', { userAvatar });
    return getErrorMessage(error);
  }
  dispatch(updateUserProfileItems({ userAvatar }));
  setItem('userAvatar', JSON.stringify(userAvatar)).catch(() => undefined);
  onSave();
};

export const saveTeamKit = async (): Promise<Failure> => {
  const { shirt } = readState().shirtEditorModal;
  try {
    const answer = await post('teams/recommended-shirt', { teamShirt: { ...shirt, pattern: shirt.pattern || 1 } });
    if (!answer.success) return answer.error;
  } catch (error) {
    catchHandler(error, 'teams/recommended-shirt');
    return getErrorMessage(error);
  }
  dispatch(setTeamKitEdit(false));
};
