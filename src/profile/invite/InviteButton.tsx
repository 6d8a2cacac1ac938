import { Platform, View } from 'react-native';
import { askOutside, createStyles, SHARE_URL, translate, wait } from '../../core';
import { share } from '../../platform/share';
import { Button, Translation } from '../../ui';
import { useCopiedTooltip } from '../CopiedTooltip';

/** Milliseconds in which the share sheet closes after it has returned. */
const SHARE_SHEET_CLOSING_TIME = 300;

/** Shares the invitation. Resolves to whether it was copied to the clipboard instead. */
const invite = async () => {
  const content =
    Platform.OS === 'ios' ? { message: translate('Join me in Hoopvale!'), url: SHARE_URL } : { message: SHARE_URL };
  try {
    const isCopied = await share(content);
    await wait(SHARE_SHEET_CLOSING_TIME);
    return isCopied;
  } catch {
    // No sheet has opened, so there is no need to wait.
    return false;
  }
};

export function InviteButton({ inModal = false }: { inModal?: boolean }) {
  const styles = useStyles();
  const { tellCopied, tooltip } = useCopiedTooltip();
  if (!SHARE_URL) return null;
  const press = () => askOutside(invite, async (isCopied) => (await isCopied) && tellCopied());
  return (
    <View style={styles.place}>
      <Button onPress={press} propStyles={inModal ? styles.large : styles.small}>
        <Translation textStyles={inModal ? styles.largeText : styles.smallText} numberOfLines={1} adjustsFontSizeToFit>
          INVITE
        </Translation>
      </Button>
      {tooltip}
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  place: { alignItems: 'center' },
  large: { width: hspt(180), height: vspt(26) },
  largeText: text.h6,
  small: { width: hspt(110), height: vspt(18) },
  smallText: text.h7small,
}));
