/*
 * Draws a row of text tabs and reports a press by the index of its tab. It keeps no state: the
 * owner passes `activeIndex`, learns of a press through `onPressTab`, and has to pass the new
 * index back before the underline moves. TabView does so with its own record of the tabs seen, and
 * draws this bar only when it gets no `renderTabs`.
 */
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';

export interface TabbarProps {
  /**
   * The labels serve as React keys too, so no two of them may be equal.
   */
  tabs: readonly string[];
  activeIndex: number;
  /**
   * Runs for a press on the active tab as well, so the owner must bear being told the same index
   * again.
   */
  onPressTab: (index: number) => void;
  /** Off: each tab is as wide as its label. */
  averageTab?: boolean;
  tabbarStyle?: StyleProp<ViewStyle>;
  activeTextStyle?: StyleProp<TextStyle>;
  inactiveTextStyle?: StyleProp<TextStyle>;
}

/**
 * TabView takes this as its default `tabsHeight` and starts the pages at `frozeTop + tabsHeight`:
 * a strip of 44 puts them at 92. A `tabbarStyle` with another height therefore needs a matching
 * `tabsHeight`.
 */
export const TABBAR_HEIGHT = 48;

/** The tabs between a collapsible header and its pages. */
export function Tabbar({
  tabs,
  activeIndex,
  onPressTab,
  averageTab = true,
  tabbarStyle,
  activeTextStyle,
  inactiveTextStyle,
}: TabbarProps) {
  useTheme();
  return (
    <View accessibilityRole="tablist" style={[styles.bar, tabbarStyle]}>
      {tabs.map((tab, index) => {
        const isActive = index === activeIndex;
        return (
          <PressableOpacity
            key={tab}
            accessibilityRole="tab"
            aria-selected={isActive}
            opacity={1}
            style={[styles.tab, averageTab && styles.equal]}
            onPress={() => onPressTab(index)}
          >
            <Text style={[styles.label, isActive ? [styles.activeLabel, activeTextStyle] : inactiveTextStyle]}>
              {tab}
            </Text>
            {isActive && <View style={styles.underline} />}
          </PressableOpacity>
        );
      })}
    </View>
  );
}

const styles = createStyles({
  bar: { flexDirection: 'row', height: TABBAR_HEIGHT, backgroundColor: '$backgroundThirdColor' },
  tab: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 },
  equal: { flex: 1 },
  label: { fontSize: 16, color: '$grayDarkFont3' },
  activeLabel: { fontWeight: '500', color: '$fontColor' },
  underline: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    width: 28,
    height: 2,
    backgroundColor: '$themeColor',
  },
});
