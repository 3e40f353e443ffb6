import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TabOption, type TabBadge, type TabLook } from './TabOption';

export interface SegmentedControlTabProps extends TabLook {
  values?: readonly string[];
  /** By position, for each tab that has one. */
  badges?: readonly TabBadge[];
  /** Several tabs can be selected; `selectedIndices` then holds which. */
  multiple?: boolean;
  selectedIndex?: number;
  selectedIndices?: readonly number[];
  onTabPress?: (index: number) => void;
  tabsContainerStyle?: StyleProp<ViewStyle>;
  tabsContainerDisableStyle?: StyleProp<ViewStyle>;
  /** The radius of the control's outer corners. */
  borderRadius?: number;
  accessibilityLabels?: readonly string[];
}

const LABELS = ['One', 'Two', 'Three'];
const FIRST = [0];

/** A row of equal tabs. The caller holds which are selected, and is told of each press that would change it. */
export const SegmentedControlTab = memo(function SegmentedControlTab({
  values = LABELS,
  badges,
  multiple,
  selectedIndex = 0,
  selectedIndices = FIRST,
  onTabPress,
  enabled = true,
  tabsContainerStyle,
  tabsContainerDisableStyle = styles.disabled,
  tabStyle,
  borderRadius = 5,
  textNumberOfLines = 1,
  allowFontScaling = true,
  accessible = true,
  accessibilityLabels,
  ...look
}: SegmentedControlTabProps) {
  const press = (index: number) => {
    if (multiple || index !== selectedIndex) onTabPress?.(index);
  };
  const last = values.length - 1;
  const firstTabStyle = {
    borderRightWidth: 0,
    borderTopLeftRadius: borderRadius,
    borderBottomLeftRadius: borderRadius,
  };
  const lastTabStyle = {
    borderLeftWidth: 0,
    borderTopRightRadius: borderRadius,
    borderBottomRightRadius: borderRadius,
  };
  return (
    <View accessibilityRole="tablist" style={[styles.row, tabsContainerStyle, !enabled && tabsContainerDisableStyle]}>
      {values.map((text, index) => (
        <TabOption
          {...look}
          key={`${index}${text}`}
          testID={`tab_item_${index}`}
          index={index}
          text={text}
          badge={badges?.[index]}
          isTabActive={multiple ? selectedIndices.includes(index) : index === selectedIndex}
          onTabPress={press}
          enabled={enabled}
          tabStyle={[tabStyle, index > 0 && index < last && styles.between]}
          firstTabStyle={index === 0 && firstTabStyle}
          lastTabStyle={index === last && lastTabStyle}
          textNumberOfLines={textNumberOfLines}
          allowFontScaling={allowFontScaling}
          accessible={accessible}
          accessibilityLabel={accessibilityLabels?.[index] ?? text}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  disabled: { opacity: 0.6 },
  // Neighbouring borders lie on each other.
  between: { marginLeft: -1 },
});
