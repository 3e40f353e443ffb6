import type { ReactElement } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import type { ListPageStatus } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import type { ResumeQuery } from '../../state/profile/serverRequests';
import type { Action } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { LinesPlaceholder } from '../CustomPlaceholder/LinesPlaceholder';
import { CommonList } from '../List/CommonList';
import { CustomFlatList } from '../List/CustomFlatList';
import { CommonNavBar } from '../NavBar/CommonNavBar';
import { NavBarText } from '../NavBar/NavBarText';

const PAGE_SIZE = 10;

interface Props<Row> {
  title: string;
  /** Whose entries these are; without it, the signed-in member's. */
  userId?: string;
  /** Not even the own entries can be changed. */
  readOnly?: boolean;
  /** The signed-in member's entries, which the editors change. Those of others belong to this page. */
  own: { data: readonly Row[]; status: ListPageStatus; request: (query: ResumeQuery) => Action };
  requestFunc: (query: ResumeQuery) => Promise<unknown>;
  onAdd: () => void;
  renderRow: (row: Row, canEdit: boolean, index: number) => ReactElement;
}

/** All entries of one kind of a member's résumé. */
export function ResumeList<Row extends { kqvId?: string }>({
  title,
  userId,
  readOnly,
  own,
  requestFunc,
  onAdd,
  renderRow,
}: Props<Row>) {
  useTheme();
  const dispatch = useDispatch();
  const ownId = useSelector(({ users }: RootState) => users.userId);
  const isSelf = !userId || userId === ownId;
  const canEdit = isSelf && !readOnly;
  const request = (skip?: number) => void dispatch(own.request({ uId: ownId ?? undefined, skip, take: PAGE_SIZE }));
  useBeforePaint(() => {
    if (isSelf && (userId || !own.data.length)) request(0);
  });

  const list = {
    keyExtractor: ({ kqvId }: Row, index: number) => kqvId ?? String(index),
    renderItem: ({ item, index }: { item: Row; index: number }) => renderRow(item, canEdit, index),
  };
  return (
    <View style={styles.page}>
      <CommonNavBar
        title={title}
        titleStyle={styles.title}
        rightChild={canEdit && <NavBarText>{strings('common.add')}</NavBarText>}
        onPressRight={canEdit ? onAdd : undefined}
      />
      {isSelf ? (
        <CustomFlatList
          skeleton={<LinesPlaceholder />}
          {...list}
          data={own.data}
          status={own.status}
          onRefresh={() => request(0)}
          onEndReached={() => request()}
        />
      ) : (
        <CommonList<Row> {...list} requestFunc={requestFunc} requestParams={{ uId: userId, pageSize: PAGE_SIZE }} />
      )}
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  // The longest one just fits between the buttons of a narrow phone.
  title: { marginHorizontal: 0 },
});
