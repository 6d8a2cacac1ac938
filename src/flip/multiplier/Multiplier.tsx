import { View } from 'react-native';
import { createStyles } from '../../core';
import { MaxMultiplierTooltip } from './MaxMultiplierTooltip';
import { MaxMultiplierUpdateHandler } from './MaxMultiplierUpdateHandler';
import { MultiplierButton } from './MultiplierButton';
import { MultiplierChangeAlert } from './MultiplierChangeAlert';

interface MultiplierProps {
  /** The player may flip here; otherwise the space stays empty. */
  canAddInfluence: boolean;
  /** A training or a match that has begun allows the highest multiplier to everybody. */
  didEventStart: boolean;
}

/** Stands beside the flip button. */
export function Multiplier({ canAddInfluence, didEventStart }: MultiplierProps) {
  const styles = useStyles();
  if (!canAddInfluence) return <View style={styles.cell} />;
  return (
    <>
      <MultiplierChangeAlert />
      <View style={styles.cell}>
        <MaxMultiplierUpdateHandler />
        <MaxMultiplierTooltip didEventStart={didEventStart} />
        <MultiplierButton didEventStart={didEventStart} />
      </View>
    </>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  // On one line with the emoji button on the other side, and with the middle of the flip button between them.
  cell: { flex: 1, alignItems: 'center', paddingBottom: vspt(7) },
}));
