import { shallowEqual } from 'react-redux';
import { useAppSelector, useScale } from '../../core';
import { UserAvatar } from '../UserAvatar';
import { EditorHeader } from './EditorHeader';
import { editedAvatar } from './shirtOptions';

export function ShirtPreview() {
  const { vspt } = useScale();
  const avatar = useAppSelector(editedAvatar, (a, b) => a.type === b.type && shallowEqual(a.data, b.data));
  return (
    <EditorHeader>
      <UserAvatar avatar={avatar} height={vspt(50)} />
    </EditorHeader>
  );
}
