import { View } from 'react-native';
import { createStyles } from '../core';
import { BTN_COLORS } from './buttonColors';
import { hairline } from './hairline';
import { Layered } from './Layered';
import { Touchable } from './Touchable';

interface TrackingPointsProps {
  slides?: number;
  scrollIndex: number;
  onPressTrackingPoint?: (index: number) => void;
}

const LOOKS = {
  active: {
    back: BTN_COLORS.orange.borders.bottom,
    top: BTN_COLORS.orange.borders.top,
    face: { colors: BTN_COLORS.orange.background.colors, locations: [0, 0.47, 1] },
  },
  inactive: {
    back: 'rgb(32, 32, 32)',
    top: 'rgb(157, 157, 157)',
    face: { colors: ['rgb(33, 33, 42)', 'rgb(68, 68, 79)'] },
  },
} as const;

/** The page dots under a slider; the caller scrolls and passes the new index. */
export function TrackingPoints({ slides, scrollIndex, onPressTrackingPoint }: TrackingPointsProps) {
  const styles = useStyles();
  const count = slides || 1;
  return (
    <View style={styles.points}>
      {count > 1 &&
        Array.from({ length: count }, (_, index) => {
          const isActive = index === scrollIndex;
          const { back, top, face } = LOOKS[isActive ? 'active' : 'inactive'];
          const edges = [
            { color: back, style: { paddingBottom: 2 * hairline, ...styles.round } },
            { color: top, style: { paddingTop: 2 * hairline, ...styles.round } },
          ];
          return (
            <Touchable
              key={index}
              accessibilityLabel={`${index + 1} / ${count}`}
              aria-selected={isActive}
              hitSlop={8}
              onPress={() => onPressTrackingPoint?.(index)}
              style={styles.point}
            >
              <Layered edges={edges} face={face} faceStyle={styles.round} />
            </Touchable>
          );
        })}
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  points: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '50%',
    height: vspt(13),
    paddingBottom: vspt(1),
  },
  point: {
    flexShrink: 1,
    width: vspt(25),
    height: vspt(5),
    marginHorizontal: hspt(4),
    borderWidth: hairline,
    borderColor: 'black',
    borderRadius: vspt(2.5),
  },
  round: { borderRadius: vspt(2.5) },
}));
