/*
 * Lists the member's search terms with their counts, loaded in one request and not page by page.
 * The request's state is translated into the status the list understands, and pulling to refresh
 * runs the same request again.
 */
import { Text, View } from 'react-native';
import { LinesPlaceholder } from '../../components/CustomPlaceholder/LinesPlaceholder';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { api } from '../../services/api';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';

/**
 * Just the three states that a list loaded in one go can be in.
 */
const { LOADING, FAILED, FINISH } = LIST_PAGE_STATUS;

/** What the member has searched for, and how often. */
export default function SearchStatistics() {
  useTheme();
  useLanguage();
  const { data, loading, run } = useApiRequest(async () => {
    const reply = await api.getMySearchStatistics({});
    // The term is both the text of a row and its key, so entries without one are dropped. An empty
    // string passes this test.
    return reply.filter((entry) => typeof entry.SearchTerm === 'string');
  });
  // Loading is tested first, so a reload reads as LOADING even over old data. An empty array is
  // truthy and therefore ends as FINISH; FAILED is left for a request that ended without data.
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('study.search_record')} />
      <CustomFlatList
        skeleton={<LinesPlaceholder />}
        data={data}
        status={loading ? LOADING : data ? FINISH : FAILED}
        onRefresh={() => void run()}
        keyExtractor={({ SearchTerm }) => SearchTerm}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <Text numberOfLines={1} style={styles.term}>
              {item.SearchTerm}
            </Text>
            <Text style={styles.times}>{strings('study.total_search_times', { times: item.Count })}</Text>
          </View>
        )}
      />
    </View>
  );
}

/**
 * The term takes the free width and is cut to one line, which keeps the count whole at the right
 * edge.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    marginHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  term: { flex: 1, marginRight: 12, fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  times: { fontSize: 13, lineHeight: 18, color: '$grayDarkFont2' },
});
