import { memo } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { FontStyles } from '../../theme/fonts';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { DimmingPressable } from '../Pressable/PressableOpacity';

/** A count or text for the bubble, `true` for a red point, nothing for neither. */
export type TabBadge = number | string | boolean | null;

export interface TabLook {
  tabStyle?: StyleProp<ViewStyle>;
  activeTabStyle?: StyleProp<ViewStyle>;
  tabTextStyle?: StyleProp<TextStyle>;
  activeTabTextStyle?: StyleProp<TextStyle>;
  tabBadgeContainerStyle?: StyleProp<ViewStyle>;
  tabBadgeStyle?: StyleProp<TextStyle>;
  /** Laid over the selected tab's underline. */
  borderStyle?: StyleProp<ViewStyle>;
  textNumberOfLines?: number;
  allowFontScaling?: boolean;
  accessible?: boolean;
  activeTabOpacity?: number;
  enabled?: boolean;
}

interface Props extends TabLook {
  index: number;
  text: string;
  badge?: TabBadge;
  isTabActive: boolean;
  onTabPress: (index: number) => void;
  firstTabStyle?: StyleProp<ViewStyle>;
  lastTabStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

/** One tab of a segmented control. */
export const TabOption = memo(function TabOption(props: Props) {
  const { index, text, badge, isTabActive, allowFontScaling, activeTabOpacity = 1 } = props;
  useTheme();
  return (
    <DimmingPressable
      testID={props.testID}
      accessible={props.accessible}
      accessibilityRole="tab"
      accessibilityLabel={props.accessibilityLabel}
      aria-selected={isTabActive}
      disabled={!props.enabled}
      opacity={activeTabOpacity}
      style={[
        styles.tab,
        props.tabStyle,
        isTabActive && [styles.activeTab, props.activeTabStyle],
        props.firstTabStyle,
        props.lastTabStyle,
      ]}
      onPress={() => props.onTabPress(index)}
    >
      <View style={styles.row}>
        <Text
          allowFontScaling={allowFontScaling}
          numberOfLines={props.textNumberOfLines}
          ellipsizeMode="tail"
          style={[styles.text, props.tabTextStyle, isTabActive && [styles.activeText, props.activeTabTextStyle]]}
        >
          {text}
        </Text>
        {badge === true && <View style={styles.point} />}
        {badge && badge !== true ? (
          <View style={[styles.bubble, props.tabBadgeContainerStyle]}>
            <Text allowFontScaling={allowFontScaling} style={[styles.count, props.tabBadgeStyle]}>
              {Number(badge) > 99 ? '99+' : badge}
            </Text>
          </View>
        ) : null}
      </View>
      {isTabActive && <View style={[styles.underline, props.borderStyle]} />}
    </DimmingPressable>
  );
});

const BLUE = '#0076FF';

const styles = createStyles({
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 5,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: BLUE,
    backgroundColor: ThemeColors.white,
  },
  activeTab: { backgroundColor: BLUE },
  row: { flexDirection: 'row', maxWidth: '100%' },
  text: { flexShrink: 1, color: BLUE },
  activeText: { color: ThemeColors.white },
  point: { width: 6, height: 6, borderRadius: 3, backgroundColor: '#FF2C20' },
  bubble: {
    top: -12,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 16,
    height: 16,
    marginLeft: -8,
    paddingHorizontal: 3,
    borderRadius: 9,
    backgroundColor: ThemeColors.deleteBack,
  },
  count: { ...FontStyles.style.bold, fontSize: 10, lineHeight: 14, color: ThemeColors.white },
  underline: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    width: 18,
    height: 2,
    backgroundColor: '$tabbarColorBlackAndTheme',
  },
});
