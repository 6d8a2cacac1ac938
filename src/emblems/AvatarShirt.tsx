import type { UserAvatar } from '../protocol';
import { AvatarBox, type AvatarBoxProps } from './AvatarBox';
import { SVGContainer } from './SVGContainer';

type ShirtAvatar = Extract<UserAvatar, { type: 'json' }>;

interface AvatarShirtProps extends Omit<AvatarBoxProps, 'children'> {
  avatar: ShirtAvatar;
}

export function AvatarShirt({ avatar, hasFrame = true, ...box }: AvatarShirtProps) {
  return (
    <AvatarBox hasFrame={hasFrame} {...box}>
      <SVGContainer shirt={avatar.data} hasFrame={hasFrame} />
    </AvatarBox>
  );
}
