import { useMemo } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { EMPTY_TYPE, LIST_PAGE_STATUS, ROWS_THAT_NEED_NO_END } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import type { ConsultationListQuery } from '../../state/patientCare/actions';
import { CONSULTATION_STATUS, type ConsultationStatus, type ConsultationType } from '../../state/patientCare/careEnums';
import { type ConsultationsState, tabOf } from '../../state/patientCare/consultationHandlers';
import type { ConsultationRecord } from '../../state/patientCare/consultationRecord';
import type { Action } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useReconnected } from '../../utils/useReconnected';
import { Placeholder, PlaceholderLine } from '../CustomPlaceholder/Placeholder';
import { CommonImageEmpty } from '../Empty/CommonImageEmpty';
import { CustomFlatList } from '../List/CustomFlatList';
import { CommonNavBar } from '../NavBar/CommonNavBar';
import { type TabPageProps, TabViewNavbar } from '../ScrollableTabView/TabViewNavbar';
import type { ConsultationCardProps } from './ConsultationCard';
import { statusTexts } from './consultationStatus';

const { WaitingDoctor, InProgress, Complete, Cancelled } = CONSULTATION_STATUS;

interface Source {
  /** Where the store keeps the lists. */
  field: 'consultations' | 'phoneConsultations';
  fetchData: (query: ConsultationListQuery) => Action;
  itemComponent: React.ComponentType<ConsultationCardProps>;
}

/** The list of one status; without a status it holds all consultations of its kind. */
export const consultationList = ({ field, fetchData, itemComponent: Card }: Source) =>
  function ConsultationList({ data: currentStatus }: TabPageProps<ConsultationStatus | ''>) {
    const dispatch = useDispatch();
    const language = useLanguage();
    const { rows, status } = useSelector(
      ({ patientCare }: RootState) => (patientCare as ConsultationsState)[field][tabOf({ status: currentStatus })],
    );
    const refresh = () => void dispatch(fetchData({ skip: 0, status: currentStatus }));
    useBeforePaint(refresh);
    useReconnected(() => {
      if (status === LIST_PAGE_STATUS.FAILED) refresh();
    });
    return (
      <CustomFlatList<ConsultationRecord>
        data={rows}
        status={status}
        hideFooter={rows.length <= ROWS_THAT_NEED_NO_END}
        keyExtractor={({ kqvId }) => kqvId}
        renderItem={({ item }) => <Card data={item} language={language} />}
        contentContainerStyle={styles.rows}
        skeleton={<Skeleton />}
        ListEmptyComponent={<CommonImageEmpty type={EMPTY_TYPE.NoConsultation} containerStyle={styles.empty} />}
        onRefresh={refresh}
        onEndReached={() => dispatch(fetchData({ status: currentStatus }))}
        onEndReachedThreshold={0.01}
      />
    );
  };

const Skeleton = () => (
  <Placeholder
    animate="fade"
    shapes={[0, 1, 2].map((card) => (
      <View key={card} style={styles.skeleton}>
        <PlaceholderLine />
        <PlaceholderLine width="60%" />
        <PlaceholderLine width="40%" style={styles.lastLine} />
      </View>
    ))}
  />
);

interface Props {
  title: string;
  /** What marks the tabs with a red dot. */
  waitingCount?: number;
  inProgressMsgCount?: number;
  completeMsgCount?: number;
  listComponent: ReturnType<typeof consultationList>;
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
    const counts = { [WaitingDoctor]: waitingCount, [InProgress]: inProgressMsgCount, [Complete]: completeMsgCount };
    const texts = statusTexts();
    const all = { key: 'all', title: strings('feeds.all'), data: '', component };
    return [
      { ...all, hasAlert: Object.values(counts).some((count) => count > 0) },
      ...[WaitingDoctor, InProgress, Complete, Cancelled].map((status) => ({
        key: status,
        title: texts[status],
        data: status,
        component,
        hasAlert: status !== Cancelled && counts[status] > 0,
      })),
    ];
    // The titles are in the shown language.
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
  rows: { paddingBottom: 12 },
  skeleton: {
    marginHorizontal: 12,
    marginTop: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: '$backgroundThirdColor',
  },
  lastLine: { marginTop: 16 },
  empty: { backgroundColor: '$backgroundColor' },
  // Five titles find room on a narrow phone when each takes what it needs.
  tabBox: { flex: 0, flexGrow: 1, flexShrink: 1, paddingHorizontal: 4 },
  activeTab: { fontSize: 14, fontWeight: '500', color: '$fontColor' },
  otherTab: { fontSize: 14, color: '$grayDarkFont2' },
  underline: { width: 18, height: 2, borderRadius: 1 },
});
