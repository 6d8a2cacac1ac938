import { useId } from 'react';
import Svg, { ClipPath, Defs, G, Image, Path } from 'react-native-svg';
import { pictureUri } from '../ui';
import { AvatarBox, type AvatarBoxProps } from './AvatarBox';
import { SHAPE } from './shirts';

interface AvatarImageProps extends Pick<AvatarBoxProps, 'height' | 'borderColor'> {
  /** The name of a packaged picture, or a URL. */
  avatarUri: string;
}

const whole = { width: 300, height: 300, preserveAspectRatio: 'xMidYMid slice' } as const;

export function AvatarImage({ avatarUri, ...box }: AvatarImageProps) {
  const badge = useId();
  const picture = avatarUri && pictureUri(avatarUri);
  return (
    <AvatarBox hasFrame {...box}>
      <Svg width="100%" height="100%" viewBox="0 0 300 300">
        <Defs>
          <ClipPath id={badge}>
            <Path d={SHAPE} />
          </ClipPath>
        </Defs>
        <G clipPath={`url(#${badge})`}>
          <Image {...whole} href={pictureUri('avatar_slot')} />
          {picture && <Image {...whole} href={picture} />}
        </G>
      </Svg>
    </AvatarBox>
  );
}
