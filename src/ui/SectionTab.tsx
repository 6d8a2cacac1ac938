import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { COLORS, createStyles, useScale } from '../core';
import { AnimatedAlert } from './AnimatedAlert';
import { hairline } from './hairline';
import { Layered } from './Layered';
import { thumbSlop } from './thumbSlop';
import { Touchable } from './Touchable';
import { Translation } from './Translation';

interface SectionTabProps<Tab> {
  tab: Tab;
  isActive?: boolean;
  isDisabled?: boolean;
  /** A string is translated; anything else is rendered as it is. */
  children?: ReactNode;
  /** For a tab without a text; translated. */
  label?: string;
  onPress?: (tab: Tab) => unknown;
  textPropStyles?: StyleProp<TextStyle>;
  hasAlert?: boolean;
  propStyles?: StyleProp<ViewStyle>;
}

const FACES = {
  disabled: {
    colors: ['rgb(70, 70, 70)', 'rgb(70, 70, 70)', 'rgb(95, 95, 95)', 'rgb(100, 100, 100)'],
    locations: [0, 0.33, 0.8, 1],
  },
  active: { colors: ['rgb(57, 58, 68)', 'rgb(45, 46, 55)', 'rgb(32, 33, 41)'], locations: [0.01, 0.47, 1] },
  inactive: { colors: ['rgb(32, 33, 41)', 'rgb(50, 51, 61)', 'rgb(67, 68, 80)'], locations: [0, 0.53, 0.99] },
} as const;

const DARK = 'rgb(24, 25, 31)';
const LIGHT = 'rgb(128, 145, 167)';

/** One tab of a row; all have the same width. */
export function SectionTab<Tab>({
  tab,
  isActive = false,
  isDisabled = false,
  children,
  label,
  onPress,
  textPropStyles,
  hasAlert = false,
  propStyles,
}: SectionTabProps<Tab>) {
  const styles = useStyles();
  const { vspt } = useScale();
  const isRaised = isActive && !isDisabled;
  const look = isDisabled ? 'disabled' : isActive ? 'active' : 'inactive';
  return (
    <Touchable
      accessibilityRole="tab"
      aria-selected={isActive}
      label={label ?? (hasAlert && typeof children === 'string' ? children : undefined)}
      hasNews={hasAlert}
      disabled={isDisabled}
      hitSlop={thumbSlop({ height: vspt(13) })}
      activeOpacity={isActive ? 1 : 0.8}
      onPress={() => (isActive ? undefined : onPress?.(tab))}
      style={[styles.tab, propStyles]}
    >
      <View style={[styles.edges, { borderTopColor: isRaised ? LIGHT : 'rgba(128, 145, 167, 0.3)' }]}>
        <Layered edges={[]} face={FACES[look]} faceStyle={[styles.face, hasAlert && styles.besideAlert]}>
          {typeof children === 'string' ? (
            <Translation
              textStyles={[styles.caption, isActive ? styles.activeCaption : styles.restingCaption, textPropStyles]}
              numberOfLines={1}
              adjustsFontSizeToFit
            >
              {children}
            </Translation>
          ) : (
            children
          )}
          {!isRaised && <View style={styles.foot} />}
        </Layered>
      </View>
      {hasAlert && <AnimatedAlert propStyles={styles.alert} />}
    </Touchable>
  );
}

interface SectionTabsProps<Tab> {
  /** The captions are the names of the tabs. */
  tabs: readonly Tab[];
  activeTab: Tab;
  onPress: (tab: Tab) => unknown;
}

export function SectionTabs<Tab extends string>({ tabs, activeTab, onPress }: SectionTabsProps<Tab>) {
  const styles = useStyles();
  return (
    <View style={styles.row} accessibilityRole="tablist">
      {tabs.map((tab) => (
        <SectionTab key={tab} tab={tab} isActive={tab === activeTab} onPress={onPress}>
          {tab}
        </SectionTab>
      ))}
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  row: { flexDirection: 'row' },
  tab: { flex: 1, height: vspt(13), flexBasis: 0, borderWidth: hairline, borderColor: 'black' },
  edges: {
    flex: 1,
    borderWidth: hairline,
    borderBottomWidth: 4 * hairline,
    borderColor: DARK,
  },
  face: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingHorizontal: hspt(5) },
  besideAlert: { paddingRight: vspt(10) },
  caption: { ...text.h8, textShadowColor: 'black', textShadowRadius: 1 },
  activeCaption: { textShadowOffset: { width: 0, height: -2 * hairline } },
  restingCaption: { color: COLORS.WHITE, opacity: 0.5, textShadowOffset: { width: 0, height: 2 * hairline } },
  foot: { position: 'absolute', right: 0, bottom: 0, left: 0, height: hairline, backgroundColor: LIGHT },
  alert: { position: 'absolute', top: vspt(2), right: vspt(2), height: vspt(8) },
}));
