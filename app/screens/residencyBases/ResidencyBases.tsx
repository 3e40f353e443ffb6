import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useStoreRequests } from '../../components/LoadedPage/useStoreRequest';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import {
  getGroupProvincesSummaries,
  getGroupStandingsByTotalTime,
  getNationalOverview,
} from '../../state/residencyBases/actions';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { ProvincesList } from './ProvincesList';
import { ResidencyHeader } from './ResidencyHeader';
import { Standings } from './Standings';

/** How the training bases of the country learn. */
export default function ResidencyBases() {
  useTheme();
  const language = useLanguage();
  const request = useStoreRequests();
  const { provinces, provincesLoading, groupStandingsByTotalTime, ...overview } = useSelector(
    (state: RootState) => state.residencyBases,
  );
  useBeforePaint(() => request(getGroupProvincesSummaries(), getNationalOverview(), getGroupStandingsByTotalTime()));
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('control.residencyBases')} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <ResidencyHeader {...overview} />
        <ProvincesList
          title={strings('residencyBases.provinces')}
          provinces={provinces}
          provincesLoading={provincesLoading}
          language={language}
        />
        <Standings
          title={strings('residencyBases.standings')}
          groupStandingsByTotalTime={groupStandingsByTotalTime}
          language={language}
        />
      </ScrollView>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { gap: 20, padding: 16, paddingBottom: 40 },
});
