import { memo, useEffect, useRef } from 'react';
import { type LayoutChangeEvent, type LayoutRectangle, ScrollView, Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import type { HomeTab } from '../../state/tag/tagRecords';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  homePageTags: readonly HomeTab[];
  activeIndex: number;
  language: Language;
  onChangeTab: (change: { index: number; tab: HomeTab }) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** The tabs over the items of the home feed; the marked one is kept in sight. */
export const HomeFeedTab = memo(function HomeFeedTab({
  homePageTags,
  activeIndex,
  language,
  onChangeTab,
  onLayout,
}: Props) {
  useTheme();
  const strip = useRef<ScrollView>(null);
  const stripWidth = useRef(0);
  const places = useRef<LayoutRectangle[]>([]);
  const showActive = (animated: boolean) => {
    const place = places.current[activeIndex];
    if (!place || !stripWidth.current) return;
    strip.current?.scrollTo({ x: Math.max(0, place.x + (place.width - stripWidth.current) / 2), animated });
  };
  useEffect(() => showActive(true), [activeIndex]);

  if (!homePageTags.length) return null;
  return (
    <View style={styles.bar} onLayout={onLayout}>
      <ScrollView
        ref={strip}
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        accessibilityRole="tablist"
        contentContainerStyle={styles.tabs}
        onLayout={({ nativeEvent }) => {
          stripWidth.current = nativeEvent.layout.width;
          showActive(false);
        }}
      >
        {homePageTags.map((tab, index) => {
          const isActive = index === activeIndex;
          return (
            <PressableOpacity
              key={`${tab.Name}${tab.TagId}`}
              testID={`home_tab_${index}`}
              accessibilityRole="tab"
              aria-selected={isActive}
              style={styles.tab}
              onLayout={({ nativeEvent }) => {
                places.current[index] = nativeEvent.layout;
                if (isActive) showActive(false);
              }}
              onPress={() => {
                if (!isActive) onChangeTab({ index, tab });
              }}
            >
              <Text style={[styles.label, isActive && styles.activeLabel]}>{tab.DisplayText?.[language]}</Text>
              {isActive && <View style={styles.underline} />}
            </PressableOpacity>
          );
        })}
      </ScrollView>
    </View>
  );
});

const styles = createStyles({
  bar: {
    height: 44,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  tabs: { paddingHorizontal: 6 },
  tab: { alignItems: 'center', justifyContent: 'center', height: 44, paddingHorizontal: 10 },
  label: { fontSize: 15, lineHeight: 21, color: '$grayDarkFont2' },
  activeLabel: { ...FontStyles.style.bold, color: '$fontColor' },
  underline: { position: 'absolute', bottom: 4, width: 30, height: 2, borderRadius: 1, backgroundColor: '$themeColor' },
});
