import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { createStyles } from '../../core';
import { Button, ImageIcon, Touchable } from '../../ui';

interface FlagButtonProps {
  /** Opens the report; missing for the player's own name, which cannot be reported. */
  onReport?: () => unknown;
  /** The name. */
  children: ReactNode;
}

/** The name of a player or a team; a press shows the button for reporting it. */
export function FlagButton({ onReport, children }: FlagButtonProps) {
  const styles = useStyles();
  const [isOffered, setIsOffered] = useState(false);
  const caption = (
    <View accessibilityRole="header" style={styles.caption}>
      {children}
    </View>
  );
  if (!onReport) return <View style={styles.row}>{caption}</View>;
  return (
    <View style={styles.row}>
      <Touchable hitSlop={10} onPress={() => setIsOffered(!isOffered)} style={styles.touchable}>
        {caption}
      </Touchable>
      {isOffered && (
        <Button label="Report" color="red" onPress={onReport} hitSlop={{ left: 0 }} propStyles={styles.flag}>
          <ImageIcon type="FLAG" height="70%" />
        </Button>
      )}
    </View>
  );
}

const useStyles = createStyles(({ hspt }) => ({
  row: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', minHeight: hspt(30) },
  caption: { flexShrink: 1 },
  touchable: { flexShrink: 1 },
  flag: { width: hspt(30), height: hspt(30), marginLeft: hspt(10) },
}));
