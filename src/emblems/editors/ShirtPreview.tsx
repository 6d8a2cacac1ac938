import { useScale } from '../../core';
import { UserAvatar } from '../UserAvatar';
import { EditorHeader } from './EditorHeader';
import { useEditedAvatar } from './shirtOptions';

export function ShirtPreview() {
  const { vspt } = useScale();
  return (
    <EditorHeader>
      <UserAvatar avatar={useEditedAvatar()} height={vspt(50)} />
    </EditorHeader>
  );
}
