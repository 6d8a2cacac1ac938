import { View } from 'react-native';
import { createStyles, useAppSelector, useScale } from '../../core';
import { SOCIAL_PLATFORM_TYPE } from '../../protocol';
import { UserAvatar } from '../../emblems';
import { EditButton } from '../../ui';

/** The player's avatar; a press opens the shirt editor. */
export function EditUserAvatar({ onPress }: { onPress: () => void }) {
  const { vspt } = useScale();
  const styles = useStyles();
  const hasPicture = useAppSelector(({ userProfile }) => userProfile.socialPlatform === SOCIAL_PLATFORM_TYPE.FACEBOOK);
  const saved = useAppSelector(({ userProfile }) => userProfile.userAvatar);
  const shirt = useAppSelector(({ shirtEditorModal }) => shirtEditorModal.shirt);
  return (
    <View>
      <UserAvatar avatar={hasPicture ? saved : { type: 'json', data: shirt }} height={vspt(71)} />
      <View style={styles.edit}>
        <EditButton onPress={onPress} />
      </View>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  edit: { position: 'absolute', right: -hspt(12), bottom: vspt(4) },
}));
