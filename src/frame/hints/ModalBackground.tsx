import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Polygon } from 'react-native-svg';
import { createStyles } from '../../core';
import { hairline } from '../../ui';

interface ModalBackgroundProps {
  propStyles?: StyleProp<ViewStyle>;
  hasTopArrow?: boolean;
  hasBottomArrow?: boolean;
  children?: ReactNode;
}

/** A speech bubble. */
export function ModalBackground({ propStyles, hasTopArrow, hasBottomArrow, children }: ModalBackgroundProps) {
  const styles = useStyles();
  return (
    <View style={[styles.bubble, propStyles]}>
      {hasTopArrow && <Point style={styles.topPoint} />}
      {children}
      {hasBottomArrow && <Point style={styles.bottomPoint} />}
    </View>
  );
}

/** The white part overlaps the bubble, so that its edge seems to run around the point. */
function Point({ style }: { style: ViewStyle }) {
  return (
    <View style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 10 5" preserveAspectRatio="none">
        <Polygon points="0,1 10,1 5,5" fill="black" />
        <Polygon points="0,0 10,0 5,4" fill="white" />
      </Svg>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => {
  const border = 2 * hairline;
  const point: ViewStyle = {
    position: 'absolute',
    left: '50%',
    width: hspt(10),
    height: vspt(5),
    marginLeft: -hspt(5),
  };
  return {
    bubble: {
      width: '73%',
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: vspt(2),
      borderWidth: border,
      borderColor: 'black',
      backgroundColor: 'white',
    },
    bottomPoint: { ...point, top: '100%', marginTop: -vspt(1) + border },
    topPoint: { ...point, bottom: '100%', marginBottom: -vspt(1) + border, transform: [{ scaleY: -1 }] },
  };
});
