import { StyleSheet, View } from 'react-native';
import { Picture } from '../ui';
import { AvatarBox, type AvatarBoxProps } from './AvatarBox';

interface AvatarImageProps extends Pick<AvatarBoxProps, 'height' | 'borderColor'> {
  /** The name of a packaged picture, or a URL. */
  avatarUri: string;
}

export function AvatarImage({ avatarUri, ...box }: AvatarImageProps) {
  return (
    <AvatarBox hasFrame {...box}>
      <View style={styles.circle}>
        <View style={styles.badge}>
          <Picture name="avatar_slot" resizeMethod="resize" style={styles.picture} />
          {avatarUri && <Picture address={avatarUri} style={styles.picture} />}
        </View>
      </View>
    </AvatarBox>
  );
}

/** Cuts the pictures so that their edges lie behind the ring of the badge's frame, at its foot by a large circle. */
const styles = StyleSheet.create({
  circle: {
    position: 'absolute',
    bottom: 0,
    left: '-36%',
    width: '172%',
    aspectRatio: 1,
    borderRadius: '50%',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  badge: {
    position: 'absolute',
    bottom: 0,
    left: '26%',
    width: '48%',
    height: '58.1%',
    borderTopLeftRadius: '5%',
    borderTopRightRadius: '5%',
    overflow: 'hidden',
  },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});
