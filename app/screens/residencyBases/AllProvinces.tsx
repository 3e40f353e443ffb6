/*
 * Shows the provinces in a grid of two columns. CommonList gets the API function and its
 * parameters and does the loading; this page adds the bar, the cards and the spacing. A press on a
 * card opens the bases of that province.
 */
import { View } from 'react-native';
import { CommonList } from '../../components/List/CommonList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import type { ProvinceSummary } from '../../state/uptodate/learningRecords';
import { createStyles } from '../../theme/styleSheet';
import { ProvincesCard } from './ProvincesCard';

/**
 * Kept outside the component, so the list gets the same object on each render.
 */
const PARAMS = { pageSize: 20 };
/**
 * Also tells which cards form the first row: indexes 0 and 1 are below 2 and get the space under
 * the bar.
 */
const COLUMNS = 2;

/** All provinces with training bases. */
export default function AllProvinces() {
  useTheme();
  const language = useLanguage();
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('residencyBases.allProvinces')} />
      <CommonList<ProvinceSummary>
        requestFunc={api.getGroupProvincesSummaries}
        requestParams={PARAMS}
        numColumns={COLUMNS}
        columnWrapperStyle={styles.row}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => (
          <ProvincesCard
            data={item}
            index={index}
            language={language}
            containerStyle={index < COLUMNS && styles.first}
          />
        )}
      />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  row: { justifyContent: 'space-between', marginHorizontal: 16 },
  first: { marginTop: 16 },
});
