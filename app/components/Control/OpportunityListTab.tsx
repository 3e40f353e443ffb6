import { useTheme } from '../../context/ThemeManager';
import { IsAndroid } from '../../platform/screen';
import { commonStyles } from '../../theme/commonStyles';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { SegmentedControlTab, type SegmentedControlTabProps } from '../SegmentedControl/SegmentedControlTab';

type Props = Pick<
  SegmentedControlTabProps,
  | 'values'
  | 'badges'
  | 'selectedIndex'
  | 'onTabPress'
  | 'tabsContainerStyle'
  | 'tabStyle'
  | 'tabTextStyle'
  | 'activeTabTextStyle'
  | 'borderStyle'
>;

/** A flat row of tabs with a short underline under the selected one. */
export function OpportunityListTab({
  tabsContainerStyle,
  tabStyle,
  tabTextStyle,
  activeTabTextStyle,
  ...props
}: Props) {
  useTheme();
  return (
    <SegmentedControlTab
      {...props}
      tabsContainerStyle={[commonStyles.navBarShadow, styles.row, tabsContainerStyle]}
      tabStyle={[styles.tab, tabStyle]}
      activeTabStyle={styles.activeTab}
      tabTextStyle={[styles.text, tabTextStyle]}
      activeTabTextStyle={[styles.activeText, activeTabTextStyle]}
    />
  );
}

const styles = createStyles({
  row: {
    zIndex: 1,
    marginBottom: 12,
    paddingTop: 4,
    borderBottomWidth: '$androidCardBorder',
    borderBottomColor: '$borderColor',
    backgroundColor: '$backgroundThirdColor',
    shadowColor: '$shadowColorD8E',
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.4,
    shadowRadius: 4,
    elevation: 0,
  },
  tab: { minHeight: 44, paddingVertical: 10, borderWidth: 0, backgroundColor: '$backgroundThirdColor' },
  activeTab: { backgroundColor: '$backgroundThirdColor' },
  text: { fontSize: 14, lineHeight: IsAndroid() ? 20 : undefined, color: '$grayDarkFont3' },
  activeText: { ...FontStyles.style.bold, fontSize: 14, color: '$fontColor2' },
});
