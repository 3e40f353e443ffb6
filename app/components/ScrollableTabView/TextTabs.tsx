import { ScrollView, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { useTabInSight } from './useTabInSight';

interface Props {
  labels: readonly (string | undefined)[];
  active: number;
  /** Gets the place of a tab other than the active one. */
  onPress: (index: number) => void;
  /** The place of each tab is added. */
  testID: string;
  style?: StyleProp<ViewStyle>;
  /** Of the row in which the tabs stand. */
  tabsContainerStyle?: StyleProp<ViewStyle>;
  /** Of the line under the active tab. */
  activeBorder?: StyleProp<ViewStyle>;
}

/** A strip of text tabs that scrolls sideways and keeps the active one in sight. */
export function TextTabs({ labels, active, onPress, testID, style, tabsContainerStyle, activeBorder }: Props) {
  useTheme();
  const { strip, measureStrip, measureTab } = useTabInSight(active);
  return (
    <ScrollView
      ref={strip}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      accessibilityRole="tablist"
      style={style}
      contentContainerStyle={[styles.tabs, tabsContainerStyle]}
      onLayout={measureStrip}
    >
      {labels.map((label, index) => {
        const isActive = index === active;
        return (
          <PressableOpacity
            key={`${label}${index}`}
            testID={`${testID}${index}`}
            accessibilityRole="tab"
            aria-selected={isActive}
            style={styles.tabTextView}
            onLayout={measureTab(index)}
            onPress={() => {
              if (!isActive) onPress(index);
            }}
          >
            <Text style={[styles.tabText, isActive && styles.activeTabText]}>{label}</Text>
            {isActive && <View style={[styles.activeBorder, activeBorder]} />}
          </PressableOpacity>
        );
      })}
    </ScrollView>
  );
}

/** The looks of a tab, also for the sheets of other bars. */
export const textTab = {
  tabTextView: { alignItems: 'center', justifyContent: 'center', height: 44, paddingHorizontal: 10 },
  tabText: { fontSize: 15, lineHeight: 21, color: '$grayDarkFont2' },
  activeTabText: { ...FontStyles.style.bold, color: '$fontColor' },
  activeBorder: {
    position: 'absolute',
    bottom: 4,
    width: 30,
    height: 2,
    borderRadius: 1,
    backgroundColor: '$themeColor',
  },
} as const;

const styles = createStyles({ ...textTab, tabs: { paddingHorizontal: 6 } });
