/*
 * Draws the tabs of the home feed from the tag records, with each label in the current language.
 * It keeps no state: the active index comes from the parent, and a press goes back to it as index
 * and record together.
 */
import { memo } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import type { Language } from '../../../services/constants/locale';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { HomeTab } from '../../../state/tag/tagRecords';
import { createStyles } from '../../../theme/styleSheet';
import { TextTabs } from '../../../components/ScrollableTabView/TextTabs';

interface Props {
  /**
   * Labels are made from this array in its own order, so the index of a pressed label also finds
   * its record.
   */
  homePageTags: readonly HomeTab[];
  activeIndex: number;
  language: Language;
  onChangeTab: (change: { index: number; tab: HomeTab }) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** The tabs over the items of the home feed. */
export const HomeFeedTab = memo(function HomeFeedTab({ homePageTags, activeIndex, language, ...props }: Props) {
  useTheme();
  // Without tags there is no bar at all, and onLayout is not called then.
  if (!homePageTags.length) return null;
  return (
    <View style={styles.bar} onLayout={props.onLayout}>
      <TextTabs
        testID="home_tab_"
        labels={homePageTags.map(({ DisplayText }) => inEitherLanguage(DisplayText, language))}
        active={activeIndex}
        onPress={(index) => props.onChangeTab({ index, tab: homePageTags[index] })}
      />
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
});
