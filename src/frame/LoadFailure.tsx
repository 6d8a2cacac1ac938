import { View } from 'react-native';
import { createStyles, type Failure, resetBackoff } from '../core';
import { Button, GlowAlert, Translation } from '../ui';

export interface LoadFailureProps extends Partial<Failure> {
  onRetry: () => unknown;
}

/** Shown in place of what could not be loaded. */
export function LoadFailure({ reason, isFinal = false, onRetry }: LoadFailureProps) {
  const styles = useStyles();
  const retry = () => {
    resetBackoff();
    onRetry();
  };
  return (
    <View style={styles.area}>
      <GlowAlert propStyles={styles.alert}>
        <Translation textStyles={styles.text} numberOfLines={2} adjustsFontSizeToFit>
          {reason || 'Network Error. Please try again'}
        </Translation>
      </GlowAlert>
      {!isFinal && (
        <Button onPress={retry} propStyles={styles.retry}>
          TRY AGAIN
        </Button>
      )}
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  area: { width: '100%', alignItems: 'center', paddingVertical: vspt(6), paddingHorizontal: hspt(10) },
  alert: { width: '100%' },
  text: text.p8,
  retry: { width: hspt(146), height: vspt(22), marginTop: vspt(10) },
}));
