import { shallowEqual } from 'react-redux';
import { useAppSelector } from '../../core';
import type { RootState } from '../../store';
import type { UserAvatar } from '../../protocol';

/** The options before the patterns; pattern n is option n + 2. */
export const SHIRT_POSITIONS = { facebook: 1, team: 2 } as const;

export const positionOfPattern = (pattern: number) => pattern + Object.keys(SHIRT_POSITIONS).length;

type EditorState = Pick<RootState, 'shirtEditorModal' | 'userProfile'>;

/** The shirt's pattern; the first one if the Facebook picture, which has none, is or was selected. */
const patternOf = ({ shirtEditorModal }: EditorState) => shirtEditorModal.shirt.pattern || 1;

/** The selected option, or the shirt's pattern if that option is not available. */
export const chosenPosition = (state: EditorState): number => {
  const { shirtPosition, teamShirt, isTeamShirtEdit } = state.shirtEditorModal;
  if (!isTeamShirtEdit) {
    if (shirtPosition === SHIRT_POSITIONS.facebook && state.userProfile.facebookAvatarUrl) return shirtPosition;
    if (shirtPosition === SHIRT_POSITIONS.team && teamShirt) return shirtPosition;
  }
  return positionOfPattern(patternOf(state));
};

/** The avatar that the preview shows and that is saved. */
export const editedAvatar = (state: EditorState): UserAvatar =>
  chosenPosition(state) === SHIRT_POSITIONS.facebook
    ? { type: 'uri', data: state.userProfile.facebookAvatarUrl }
    : { type: 'json', data: { ...state.shirtEditorModal.shirt, pattern: patternOf(state) } };

export const useEditedAvatar = (): UserAvatar =>
  useAppSelector(editedAvatar, (a, b) => a.type === b.type && shallowEqual(a.data, b.data));
