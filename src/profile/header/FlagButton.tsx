import { useState } from 'react';
import { View } from 'react-native';
import { createStyles, useAppDispatch } from '../../core';
import { hardTextShadow } from '../../frame';
import { Button, FitText, ImageIcon, Touchable } from '../../ui';
import { togglePlayerProfileReport } from '../playerProfile.slice';

export interface FlagButtonProps {
  name?: string;
  /** The player's own name cannot be reported. */
  isOwn: boolean;
}

/** A player's name; a press offers to report it. */
export function FlagButton({ name, isOwn }: FlagButtonProps) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const [isOffered, setIsOffered] = useState(false);
  const caption = (
    <View accessibilityRole="header">
      <FitText style={styles.name}>{name}</FitText>
    </View>
  );
  if (isOwn) return <View style={styles.row}>{caption}</View>;
  return (
    <View style={styles.row}>
      <Touchable onPress={() => setIsOffered(!isOffered)} style={styles.touchable}>
        {caption}
      </Touchable>
      {isOffered && (
        <Button
          label="Report"
          color="red"
          onPress={() => dispatch(togglePlayerProfileReport(true))}
          propStyles={styles.flag}
        >
          <ImageIcon type="FLAG" height="70%" />
        </Button>
      )}
    </View>
  );
}

const useStyles = createStyles(({ hspt, text }) => ({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: hspt(30) },
  touchable: { flexShrink: 1 },
  name: { ...text.h5small, ...hardTextShadow, textAlign: 'left' },
  flag: { width: hspt(30), height: hspt(30), marginLeft: hspt(10) },
}));
