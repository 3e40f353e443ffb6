import { useRef, useState } from 'react';
import { View } from 'react-native';
import { withConsumerComponent } from '../../context/ThemeManager';
import { popScene } from '../../navigations/navigation';
import { ifIphoneX } from '../../platform/screen';
import { LIST_PAGE_STATUS, LONG_TAKE } from '../../services/constants/lists';
import { adaptStyles } from '../../theme/adaptStyles';
import { type FollowedKind, useFollowedRecords } from '../../state/followedRecords';
import { createStyles } from '../../theme/styleSheet';
import { GlobalSearchEmpty } from '../Empty/GlobalSearchEmpty';
import { LinesPlaceholder } from '../CustomPlaceholder/LinesPlaceholder';
import { List } from '../List/List';
import { ListFooterComponent } from '../List/ListFooterComponent';
import type { RenderRow } from '../List/listProps';
import { useListEnd } from '../List/useListEnd';
import { rowsOf, usePages } from '../List/usePages';
import { SearchInput } from './SearchInput';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { TYPING_PAUSE, useLater } from '../../utils/useLater';

interface Props<Row> {
  /** An operation of the server, called with `st` (the text searched for), `skip`, `take` and `params`. */
  requestApi: (request: never) => Promise<unknown>;
  params?: object;
  /** The field of the reply that holds the rows, when the reply is no list. */
  resultKey?: string;
  renderItem: RenderRow<Row>;
  placeholderText?: string;
  /** What kind of records these are, when they can change while they are listed. */
  follows?: FollowedKind;
  /** Lists nothing before the first search, in place of everything. */
  startsEmpty?: boolean;
}

const keyOf = (row: unknown) => {
  const { TagId, PatientId, kqvId } = row as Record<string, string | undefined>;
  return TagId ?? PatientId ?? kqvId ?? '';
};

/** A whole search screen: the member submits a text, and the server's answer is listed page by page. */
export const SearchList = withConsumerComponent(function SearchList<Row>({
  requestApi,
  params,
  resultKey,
  renderItem,
  placeholderText,
  follows,
  startsEmpty,
}: Props<Row>) {
  const { rows: found, status, pages } = usePages<Row>({ pageSize: LONG_TAKE });
  useFollowedRecords(pages, found && follows);
  const submitted = useRef('');
  /**
   * The results, or the note that there are none, belong to the text in the field only once it has been searched for.
   */
  const [text, setText] = useState<'changed' | 'submitted' | 'searched'>('searched');
  const later = useLater(TYPING_PAUSE);

  const search = () => {
    const st = submitted.current;
    setText('searched');
    pages.start(async (_, skip) =>
      rowsOf<Row>(await requestApi({ skip, take: LONG_TAKE, st, ...params } as never), resultKey),
    );
  };
  useBeforePaint(() => {
    if (!startsEmpty) search();
  });
  const submit = (typed: string) => {
    submitted.current = typed;
    setText('submitted');
    later(search);
  };
  const rows = text === 'submitted' ? [] : found;
  const endProps = useListEnd({}, { rows, status, threshold: 0.01, more: pages.more });

  const withoutRows = () => {
    if (text === 'submitted' || status === LIST_PAGE_STATUS.LOADING) return <LinesPlaceholder />;
    return status === LIST_PAGE_STATUS.FINISH && text === 'searched' ? <GlobalSearchEmpty /> : null;
  };
  return (
    <View style={styles.screen}>
      <SearchInput
        searchplaceholder={placeholderText}
        showNavBarShadow={false}
        searchBarContainer={adaptStyles.navWrap}
        inputContainer={styles.field}
        inputStyle={styles.input}
        onChangeText={(typed) => {
          setText('changed');
          if (!typed) later();
        }}
        onSubmitEditing={({ nativeEvent }) => submit(nativeEvent.text)}
        onBtnPress={popScene}
      />
      <List
        data={rows}
        renderItem={renderItem}
        keyExtractor={keyOf}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={rows?.length === 0 && styles.filled}
        {...endProps}
        ListHeaderComponent={<View style={styles.band} />}
        ListEmptyComponent={withoutRows()}
        ListFooterComponent={
          rows?.length || status === LIST_PAGE_STATUS.FAILED ? (
            <ListFooterComponent status={status} dataList={rows} onRefresh={pages.more} />
          ) : null
        }
      />
    </View>
  );
});

const styles = createStyles({
  screen: { flex: 1, paddingBottom: ifIphoneX(34, 0), backgroundColor: '$backgroundColor' },
  field: { height: 30, marginTop: 7, marginBottom: 6, borderRadius: 20 },
  input: { fontSize: 12, lineHeight: 17 },
  band: { height: 8, backgroundColor: '$backgroundColor' },
  filled: { flexGrow: 1, backgroundColor: '$backgroundColor' },
});
