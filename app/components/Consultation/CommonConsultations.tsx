import { type FunctionComponent, useMemo } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import type { ConsultationType } from '../../state/patientCare/careEnums';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { CommonNavBar } from '../NavBar/CommonNavBar';
import { type TabPageProps, TabViewNavbar } from '../ScrollableTabView/TabViewNavbar';
import { type ConsultationTab, TAB_DATA_LIST } from './consultationStatus';

interface Props {
  title: string;
  /** What marks the tabs with a red dot. */
  waitingCount?: number;
  inProgressMsgCount?: number;
  completeMsgCount?: number;
  /** The page of a tab. */
  listComponent: FunctionComponent<TabPageProps<ConsultationTab>>;
  consultationType: ConsultationType;
  eventId: string;
  searchEventId: string;
  /** The tab shown first. */
  initialPage?: number;
}

/** The consultations of one kind, a tab for each status. */
export function CommonConsultations({
  title,
  waitingCount = 0,
  inProgressMsgCount = 0,
  completeMsgCount = 0,
  listComponent: component,
  consultationType,
  eventId,
  searchEventId,
  initialPage,
}: Props) {
  useTheme();
  const language = useLanguage();
  const tabs = useMemo(() => {
    const counts = {
      WaitingDoctor: waitingCount,
      InProgress: inProgressMsgCount,
      Complete: completeMsgCount,
      Cancelled: 0,
    };
    const checkShowBadge = (status: ConsultationTab) =>
      status ? counts[status] > 0 : Object.values(counts).some((count) => count > 0);
    return TAB_DATA_LIST.map(({ DisplayText, Type }) => ({
      key: Type || 'all',
      title: DisplayText,
      data: Type,
      component,
      hasAlert: checkShowBadge(Type),
    }));
    // oxlint-disable-next-line react/exhaustive-deps -- the titles are in the shown language
  }, [waitingCount, inProgressMsgCount, completeMsgCount, component, language]);

  const search = () => {
    analytics.onEvent(searchEventId);
    openScene('myConsultationSearch', { consultationType });
  };
  return (
    <View style={styles.screen}>
      <CommonNavBar
        title={title}
        showShadowStyle={false}
        imageSourceRight={Images.feed.searchIcon}
        rightLabel={strings('common.search')}
        onPressRight={search}
      />
      <TabViewNavbar
        hiddenCommonNav
        types={tabs}
        initialPage={initialPage}
        language={language}
        activeStyle={styles.activeTab}
        normalStyle={styles.otherTab}
        underlineStyle={styles.underline}
        tabStyle={styles.tabBox}
        onTabChange={(page) => analytics.onWrapperAttrEvent(eventId, tabs[page].title)}
      />
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  // Five titles find room on a narrow phone when each takes what it needs.
  tabBox: { flex: 0, flexGrow: 1, flexShrink: 1, paddingHorizontal: 4 },
  activeTab: { fontSize: 14, fontWeight: '500', color: '$fontColor' },
  otherTab: { fontSize: 14, color: '$grayDarkFont2' },
  underline: { width: 18, height: 2, borderRadius: 1 },
});
