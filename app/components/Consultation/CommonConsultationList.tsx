import type { ComponentType } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useLanguage } from '../../context/useLanguage';
import { EMPTY_TYPE, ROWS_THAT_NEED_NO_END } from '../../services/constants/lists';
import type { ConsultationListQuery } from '../../state/patientCare/actions';
import { type ConsultationsState, tabOf } from '../../state/patientCare/consultationHandlers';
import type { ConsultationRecord } from '../../state/patientCare/consultationRecord';
import type { Action } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useStaysCurrent } from '../../utils/useReconnected';
import { Placeholder, PlaceholderLine } from '../CustomPlaceholder/Placeholder';
import { CommonImageEmpty } from '../Empty/CommonImageEmpty';
import { CustomFlatList } from '../List/CustomFlatList';
import type { ConsultationCardProps } from './ConsultationCard';
import type { ConsultationTab } from './consultationStatus';

interface Props {
  currentStatus: ConsultationTab;
  /** Where the store keeps the lists. */
  field: 'consultations' | 'phoneConsultations';
  fetchData: (query: ConsultationListQuery) => Action;
  itemComponent: ComponentType<ConsultationCardProps>;
}

/** The consultations of one kind and status. */
export function CommonConsultationList({ currentStatus, field, fetchData, itemComponent: Card }: Props) {
  const dispatch = useDispatch();
  const language = useLanguage();
  const { rows, status } = useSelector(
    ({ patientCare }: RootState) => (patientCare as ConsultationsState)[field][tabOf({ status: currentStatus })],
  );
  const refresh = () => void dispatch(fetchData({ skip: 0, status: currentStatus }));
  useBeforePaint(refresh);
  useStaysCurrent(() => void dispatch(fetchData({ skip: 0, status: currentStatus, isNews: true })));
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
}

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

const styles = createStyles({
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
});
