import { useState } from 'react';
import { View } from 'react-native';
import { createStyles } from '../core';
import { hairline, Passing, Translation } from '../ui';

/** Calls `onAnimationEnd` once it has faded out. */
function CopiedTooltip({ onAnimationEnd }: { onAnimationEnd: () => void }) {
  const styles = useStyles();
  return (
    <Passing fadesIn style={styles.tooltip} onAnimationEnd={onAnimationEnd}>
      <View style={styles.arrow} />
      <View style={styles.bubble}>
        <Translation textStyles={styles.copied}>Copied</Translation>
      </View>
    </Passing>
  );
}

/** A tooltip that appears above its button after copying. */
export function useCopiedTooltip() {
  const [isCopied, setIsCopied] = useState(false);
  const hide = () => setIsCopied(false);
  return { tellCopied: () => setIsCopied(true), tooltip: isCopied && <CopiedTooltip onAnimationEnd={hide} /> };
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  tooltip: {
    position: 'absolute',
    bottom: '100%',
    marginBottom: vspt(4),
    width: hspt(116),
    alignItems: 'center',
  },
  bubble: {
    width: '100%',
    paddingVertical: vspt(2),
    borderWidth: 2 * hairline,
    borderColor: 'black',
    borderRadius: vspt(2),
    backgroundColor: 'white',
  },
  arrow: {
    position: 'absolute',
    bottom: -vspt(1.5),
    width: vspt(4),
    height: vspt(4),
    borderWidth: 2 * hairline,
    borderColor: 'black',
    backgroundColor: 'white',
    transform: [{ rotate: '45deg' }],
  },
  copied: { ...text.p8, color: 'black' },
}));
