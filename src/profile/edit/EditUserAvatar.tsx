import { View } from 'react-native';
import { createStyles, useAppSelector, useScale } from '../../core';
import { SOCIAL_PLATFORM_TYPE } from '../../protocol';
import { useEditedAvatar, UserAvatar } from '../../emblems';
import { EditButton } from '../../ui';

/** The player's avatar; a press opens the shirt editor. */
export function EditUserAvatar({ onPress }: { onPress: () => void }) {
  const { vspt } = useScale();
  const styles = useStyles();
  const isFacebook = useAppSelector(({ userProfile }) => userProfile.socialPlatform === SOCIAL_PLATFORM_TYPE.FACEBOOK);
  const isFilled = useAppSelector(({ shirtEditorModal }) => shirtEditorModal.isFilled);
  const saved = useAppSelector(({ userProfile }) => userProfile.userAvatar);
  const edited = useEditedAvatar();
  return (
    <View>
      <UserAvatar avatar={isFacebook || !isFilled ? saved : edited} height={vspt(71)} />
      <View style={styles.edit}>
        <EditButton onPress={onPress} />
      </View>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  edit: { position: 'absolute', right: -hspt(12), bottom: vspt(4) },
}));
