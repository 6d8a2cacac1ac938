import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createStyles, useScale } from '../../core';
import { Passing, thumbSlop, Tooltip, Touchable, Translation } from '../../ui';

interface TouchableWrapperProps {
  /** The explanation that a press shows; translated. */
  info: string;
  propStyles?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A short fact, such as a number, that a press explains. */
export function TouchableWrapper({ info, propStyles, children }: TouchableWrapperProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const [isExplained, setIsExplained] = useState(false);
  return (
    <View style={isExplained && styles.above}>
      <Touchable
        activeOpacity={0.9}
        onPress={() => setIsExplained(!isExplained)}
        hitSlop={thumbSlop({ height: vspt(12) })}
        style={propStyles}
      >
        {children}
      </Touchable>
      {isExplained && (
        <Passing style={styles.place} onAnimationEnd={() => setIsExplained(false)}>
          <Tooltip arrow="bottom" arrowStyles={styles.arrow}>
            <Translation textStyles={styles.text} numberOfLines={1}>
              {info}
            </Translation>
          </Tooltip>
        </Passing>
      )}
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  above: { zIndex: 1 },
  // Wider than the chip, so that the text can extend to the left.
  place: {
    position: 'absolute',
    right: -hspt(12),
    bottom: '100%',
    width: hspt(300),
    alignItems: 'flex-end',
    marginBottom: vspt(5),
  },
  arrow: { right: hspt(33) },
  text: { ...text.p8, color: 'black' },
}));
