import type { UnknownAction } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '../../core';
import type { RootState } from '../../store';
import type { UserAvatar } from '../../protocol';
import type { ShirtEditor } from '../shirtEditorModal.slice';

/** What the parts of the editor get: its state, and the way to change it. */
export interface Editing {
  editor: ShirtEditor;
  edit: (action: UnknownAction) => unknown;
}

/** The options before the patterns; pattern n is option n + 2. */
export const SHIRT_POSITIONS = { facebook: 1, team: 2 } as const;

export const positionOfPattern = (pattern: number) => pattern + Object.keys(SHIRT_POSITIONS).length;

/** The shirt's pattern; the first one if the Facebook picture, which has none, is or was selected. */
const patternOf = ({ shirt }: ShirtEditor) => shirt.pattern || 1;

/** The selected option, or the shirt's pattern if that option is not available. `picture` is the address on Facebook. */
export const chosenPosition = (editor: ShirtEditor, picture: string): number => {
  const { shirtPosition, teamShirt, isTeamShirtEdit } = editor;
  if (!isTeamShirtEdit) {
    if (shirtPosition === SHIRT_POSITIONS.facebook && picture) return shirtPosition;
    if (shirtPosition === SHIRT_POSITIONS.team && teamShirt) return shirtPosition;
  }
  return positionOfPattern(patternOf(editor));
};

/** The avatar that the preview shows and that is saved. */
export const editedAvatar = (editor: ShirtEditor, picture: string): UserAvatar =>
  chosenPosition(editor, picture) === SHIRT_POSITIONS.facebook
    ? { type: 'uri', data: picture }
    : { type: 'json', data: { ...editor.shirt, pattern: patternOf(editor) } };

const ownAvatar = ({ shirtEditorModal, userProfile }: RootState) =>
  editedAvatar(shirtEditorModal, userProfile.facebookAvatarUrl);

/** The player's avatar as he has left it in the editor. */
export const useEditedAvatar = (): UserAvatar =>
  useAppSelector(ownAvatar, (a, b) => a.type === b.type && shallowEqual(a.data, b.data));
