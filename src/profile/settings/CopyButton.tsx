import { View } from 'react-native';
import { createStyles, useAppSelector } from '../../core';
import { copyText } from '../../platform/clipboard';
import { Button, CopyIcon, hairline } from '../../ui';
import { useCopiedTooltip } from '../CopiedTooltip';

/** Copies the player's id. */
export function CopyButton() {
  const styles = useStyles();
  const userId = useAppSelector(({ userProfile }) => userProfile.userId);
  const { tellCopied, tooltip } = useCopiedTooltip();

  const copy = async () => {
    await copyText(String(userId));
    tellCopied();
  };

  return (
    <View style={styles.place}>
      <Button label="Copy" onPress={copy} borderBottomWidth={4 * hairline} propStyles={styles.button}>
        <CopyIcon propStyles={styles.icon} />
      </Button>
      {tooltip}
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  place: { marginLeft: hspt(6), alignItems: 'center' },
  button: { width: vspt(13), height: vspt(13) },
  icon: { height: vspt(8) },
}));
