import { type ReactElement, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonList } from '../../components/List/CommonList';
import { useLanguage } from '../../context/useLanguage';
import { api } from '../../services/api';
import { DefaultTake } from '../../state/meetup/meetupConstants';
import type { Meetup } from '../../state/meetup/meetupRecord';
import { startOfMonth } from '../../utils/chinaTime';
import { MeetupItem } from './MeetupItem';

interface Props {
  requestFunc?: (query: never) => Promise<unknown>;
  year?: number;
  /** From 0 to 11. */
  month?: number;
  departmentIds?: readonly string[];
  searchValue?: string;
  /** The member's own: those that are over, or the others. */
  past?: 'true' | 'false';
  /** The space above the first row. */
  topSpace?: number;
  ListEmptyComponent?: ReactElement;
}

const Gap = () => <View style={styles.gap} />;
const keyOf = ({ kqvId }: Meetup) => kqvId;

const SECOND = 1000;
/** The first and the last second of a month in China. */
const monthSpan = (year: number, month: number) => ({
  startDate: startOfMonth(year, month),
  endDate: startOfMonth(year, month + 1) - SECOND,
});

/** Meetups of a month, of a search, or those that the member is interested in. */
export function MeetupList({
  requestFunc = api.getMeetups,
  year,
  month = 0,
  departmentIds,
  searchValue,
  ...props
}: Props) {
  const language = useLanguage();
  const renderRow = useCallback(
    ({ item, index }: { item: Meetup; index: number }) => (
      <MeetupItem item={item} index={index} language={language} searchValue={searchValue} />
    ),
    [language, searchValue],
  );
  return (
    <CommonList<Meetup>
      testID="meetup_list"
      requestFunc={requestFunc}
      requestParams={{
        pageSize: DefaultTake,
        ...(year && monthSpan(year, month)),
        ...(departmentIds?.length && { departmentIds: JSON.stringify(departmentIds) }),
        ...(searchValue && { st: searchValue }),
        ...(props.past && { past: props.past }),
      }}
      dataKey="Meetups"
      renderItem={renderRow}
      keyExtractor={keyOf}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={<View style={{ height: props.topSpace }} />}
      ListEmptyComponent={props.ListEmptyComponent}
    />
  );
}

const styles = StyleSheet.create({ gap: { height: 15 } });
