/*
 * Draws a sideways strip of tabs from records, marks one of them and reports presses by position.
 * The mark is local state, so a press shows at once without waiting for the caller, and a changed
 * `index` from outside overrides it during render. The marked position also goes to
 * `useTabInSight`, which scrolls the strip once the strip and that tab have been measured.
 */
import { useState } from 'react';
import { ScrollView, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { checkIsDark, type Themed, withConsumerComponent } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import type { NameByLanguage } from '../../services/translations/byLanguage';
import { ThemeColors } from '../../theme/palette';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { useTabInSight } from './useTabInSight';

interface TabRecord {
  Title: NameByLanguage;
  kqvId?: string;
  id?: string | number;
}

interface Props {
  data: readonly TabRecord[];
  language: Language;
  /** Puts an "all" tab first. */
  showAll?: boolean;
  /** The marked tab, when the caller holds it. */
  index?: number;
  initialPage?: number;
  /** Gets the position of the pressed tab, the "all" tab counted. */
  changeTab?: (event: { i: number }) => void;
  /** The marked tab jumps into view. */
  scrollWithoutAnimation?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  tabBarStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  /** Accepted without effect: the mark belongs to its tab, and no pages are swiped. */
  underlineStyle?: StyleProp<ViewStyle>;
  locked?: boolean;
  activeTextColor?: string;
  inactiveTextColor?: string;
  activeTabTextStyle?: StyleProp<TextStyle>;
  activeOpacity?: number;
}

/** A strip of tabs that scrolls sideways. The caller shows what belongs to the marked one. */
export const ScrollableTabBarView = withConsumerComponent(function ScrollableTabBarView({
  data,
  language,
  showAll = true,
  index,
  initialPage = 0,
  changeTab,
  scrollWithoutAnimation,
  containerStyle,
  tabBarStyle,
  tabStyle,
  activeTextColor,
  inactiveTextColor,
  activeTabTextStyle,
  activeOpacity,
  theme,
}: Props & Themed) {
  const dark = checkIsDark(theme);
  // `index` wins over `initialPage`, which counts for the first render alone.
  const [active, setActive] = useState(index ?? initialPage);
  const [given, setGiven] = useState(index);
  // Compares with the last `index` received, not with the mark, so a press that the caller does
  // not take up keeps its mark until `index` changes. Setting state during render makes React
  // render again before the children are drawn, and `setGiven` is what ends that loop. An `index`
  // that becomes undefined leaves the mark where it is.
  if (index !== given) {
    setGiven(index);
    if (index !== undefined) setActive(index);
  }

  const { strip, measureStrip, measureTab } = useTabInSight(active, !scrollWithoutAnimation);

  // With `showAll` and two records the positions are 0 for "all" and 1 and 2 for the records, so a
  // caller takes one off to find the record in `data`. A title missing in the current language
  // gives an empty label but keeps its tab, so the positions still match.
  const tabs = [
    ...(showAll ? [{ key: 'All', label: strings('feeds.all_type') }] : []),
    ...data.map(({ Title, kqvId, id }) => ({ key: `${kqvId}-${id}`, label: Title[language] ?? '' })),
  ];
  return (
    <View style={containerStyle}>
      <ScrollView
        ref={strip}
        horizontal
        accessibilityRole="tablist"
        showsHorizontalScrollIndicator={false}
        style={[styles.strip, tabBarStyle]}
        onLayout={measureStrip}
      >
        {tabs.map(({ key, label }, i) => {
          const isActive = i === active;
          return (
            <PressableOpacity
              key={key}
              accessibilityRole="tab"
              aria-selected={isActive}
              opacity={activeOpacity}
              style={[styles.tab, tabStyle]}
              onLayout={measureTab(i)}
              onPress={() => {
                // A press on the marked tab ends here, so `changeTab` hears of changes alone.
                if (isActive) return;
                setActive(i);
                changeTab?.({ i });
              }}
            >
              <Text
                style={[
                  styles.label,
                  { color: inactiveTextColor ?? styleVariable('$fontColor2') },
                  isActive && [
                    { color: activeTextColor ?? (dark ? ThemeColors.darkFont : 'navy') },
                    activeTabTextStyle,
                  ],
                ]}
              >
                {label}
              </Text>
              {isActive && <View style={styles.mark} />}
            </PressableOpacity>
          );
        })}
      </ScrollView>
    </View>
  );
});

const styles = createStyles({
  strip: { flexGrow: 0 },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: 16,
    marginRight: 18,
    paddingTop: 12,
    paddingBottom: 10,
  },
  label: { fontSize: 16, lineHeight: 22 },
  mark: {
    position: 'absolute',
    bottom: 0,
    left: '50%',
    width: 20,
    height: 2,
    marginLeft: -10,
    borderRadius: 1,
    backgroundColor: ThemeColors.bubbleRightColor,
  },
});
