import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { hairline, RowHighlight, RowRelief } from '../../ui';

interface MatchRowContainerProps {
  /** The player takes part. */
  isUserTeamMatch: boolean;
  propStyles?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** One match or training of a day. */
export function MatchRowContainer({ isUserTeamMatch, propStyles, children }: MatchRowContainerProps) {
  return (
    <View style={[styles.row, propStyles]}>
      <RowRelief />
      {isUserTeamMatch && <RowHighlight isStrong />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: hairline,
    borderBottomWidth: 0,
    borderColor: 'rgba(172, 172, 172, 0.25)',
  },
});
