import { View } from 'react-native';
import { createStyles } from '../core';
import { Button, GlowAlert, Translation } from '../ui';

/** In the place of what could not be loaded. */
export function LoadFailure({ onRetry }: { onRetry: () => void }) {
  const styles = useStyles();
  return (
    <View style={styles.area}>
      <GlowAlert propStyles={styles.alert}>
        <Translation textStyles={styles.text} numberOfLines={1} adjustsFontSizeToFit>
          Network Error. Please try again
        </Translation>
      </GlowAlert>
      <Button onPress={onRetry} propStyles={styles.retry}>
        TRY AGAIN
      </Button>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  area: { width: '100%', alignItems: 'center', paddingVertical: vspt(6), paddingHorizontal: hspt(10) },
  alert: { width: '100%' },
  text: text.p8,
  retry: { width: hspt(146), height: vspt(22), marginTop: vspt(10) },
}));
