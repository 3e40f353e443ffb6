import { Fragment, type ReactNode } from 'react';
import { Platform, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { isIOS } from '../../platform/screen';
import { createStyles } from '../../theme/styleSheet';
import { withNews } from '../Badge/withNews';
import { PressableOpacity } from '../Pressable/PressableOpacity';

export interface BellAlertTab {
  title: string;
  /** Marks the tab with a red dot. */
  hasAlert?: boolean;
  testID?: string;
}

interface Props {
  types: readonly BellAlertTab[];
  activeTab: number;
  goToPage: (page: number) => void;
  activeStyle?: StyleProp<TextStyle>;
  normalStyle?: StyleProp<TextStyle>;
  underlineStyle?: StyleProp<ViewStyle>;
  paddingStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  renderTab?: (
    title: string,
    page: number,
    isActive: boolean,
    goToPage: (page: number) => void,
    hasAlert?: boolean,
    testID?: string,
  ) => ReactNode;
}

/** Equal tabs side by side, with a red dot on those that have something new. */
export function BellAlertTabBar({
  types,
  activeTab,
  goToPage,
  activeStyle,
  normalStyle,
  underlineStyle,
  paddingStyle,
  tabStyle,
  style,
  renderTab,
}: Props) {
  useTheme();
  return (
    <View accessibilityRole="tablist" style={[styles.bar, style]}>
      {types.map(({ title, hasAlert, testID }, page) => {
        const isActive = page === activeTab;
        if (renderTab)
          return <Fragment key={title}>{renderTab(title, page, isActive, goToPage, hasAlert, testID)}</Fragment>;
        return (
          <PressableOpacity
            key={title}
            testID={testID}
            accessibilityRole="tab"
            accessibilityLabel={withNews(title, hasAlert)}
            aria-selected={isActive}
            opacity={1}
            style={[styles.tab, tabStyle]}
            onPress={() => goToPage(page)}
          >
            <View style={[styles.column, paddingStyle]}>
              <View style={styles.row}>
                <Text
                  numberOfLines={1}
                  adjustsFontSizeToFit
                  style={[styles.title, isActive ? [styles.activeTitle, activeStyle] : normalStyle]}
                >
                  {title}
                </Text>
                {hasAlert && <View style={styles.dot} />}
              </View>
              {isActive && <View style={[styles.underline, underlineStyle]} />}
            </View>
          </PressableOpacity>
        );
      })}
    </View>
  );
}

// Phones shrink titles that do not fit. In browsers the bar scrolls.
const inBrowser = Platform.OS === 'web';
const SCROLLS = inBrowser && ({ overflowX: 'auto', scrollbarWidth: 'none' } as object);
const WHOLE = inBrowser && ({ minWidth: 'min-content' } as object);

const styles = createStyles({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    height: 44,
    backgroundColor: '$backgroundThirdColor',
    ...SCROLLS,
  },
  tab: { flex: 1, ...WHOLE },
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 16, color: '$fontColor2' },
  activeTitle: { fontWeight: 'bold', color: '$fontColor' },
  dot: {
    position: 'absolute',
    top: isIOS ? 4 : 6,
    right: -9,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: 'red',
  },
  underline: { position: 'absolute', bottom: 0, alignSelf: 'center', width: 22, height: 4, backgroundColor: 'navy' },
});
