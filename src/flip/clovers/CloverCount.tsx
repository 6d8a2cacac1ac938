import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { createStyles, dispatch, removeAddedClover, useAppSelector, useScale } from '../../core';
import { hardTextShadow, ImageIcon } from '../../ui';

/** Shows briefly how many clovers the last flips have added. */
export function CloverCount() {
  const styles = useStyles();
  const { vspt } = useScale();
  const added = useAppSelector(({ common }) => common.cloverProgress.currentTier?.clovers.added ?? 0);
  const [count] = useState(added);
  useEffect(() => {
    if (count > 0) dispatch(removeAddedClover());
  }, [count]);
  return (
    count > 0 && (
      <Animated.View entering={FadeInDown.duration(200)} style={styles.label} accessibilityRole="alert">
        <Text style={styles.count}>{`+${count}`}</Text>
        <ImageIcon type="CLOVER_SMALL" height={vspt(10)} />
      </Animated.View>
    )
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  label: {
    position: 'absolute',
    top: -vspt(5),
    height: vspt(4.5),
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
  },
  count: { ...text.h7, ...hardTextShadow, marginRight: hspt(2) },
}));
