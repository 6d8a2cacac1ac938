import { useScale } from '../../core';
import type { UserAvatar as Avatar } from '../../protocol';
import { UserAvatar } from '../UserAvatar';
import { EditorHeader } from './EditorHeader';

export function ShirtPreview({ avatar }: { avatar: Avatar }) {
  const { vspt } = useScale();
  return (
    <EditorHeader>
      <UserAvatar avatar={avatar} height={vspt(50)} />
    </EditorHeader>
  );
}
