import { Platform } from 'react-native';
import { createStyles, SHARE_URL, translate, wait } from '../../core';
import { share } from '../../platform/share';
import { Button, Translation } from '../../ui';

/** The sheet is still on its way out for a moment after it has answered. */
const REST = 300;

const invite = async () => {
  const content =
    Platform.OS === 'ios' ? { message: translate('Join me in Hoopvale!'), url: SHARE_URL } : { message: SHARE_URL };
  try {
    await share(content);
    await wait(REST);
  } catch {
    // Without a sheet there is nothing to close: the player may press again at once.
  }
};

export function InviteButton({ inModal = false }: { inModal?: boolean }) {
  const styles = useStyles();
  if (!SHARE_URL) return null;
  return (
    <Button onPress={invite} propStyles={inModal ? styles.large : styles.small}>
      <Translation textStyles={inModal ? styles.largeText : styles.smallText} numberOfLines={1} adjustsFontSizeToFit>
        INVITE
      </Translation>
    </Button>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  large: { width: hspt(180), height: vspt(26) },
  largeText: text.h6,
  small: { width: hspt(110), height: vspt(18) },
  smallText: text.h7small,
}));
