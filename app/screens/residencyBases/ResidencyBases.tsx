import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CustomModuleHeader } from '../../components/ModuleHeader/CustomModuleHeader';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import {
  getGroupProvincesSummaries,
  getGroupStandingsByTotalTime,
  getNationalOverview,
} from '../../state/residencyBases/actions';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useReconnected } from '../../utils/useReconnected';
import { ProvincePlaceholder, ProvincesCard } from './ProvincesCard';
import { ResidencyHeader } from './ResidencyHeader';
import { StandingsCard } from './StandingsCard';

const SHOWN_PROVINCES = 4;
const SHOWN_BASES = 10;

/** How the training bases of the country learn. */
export default function ResidencyBases() {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const { provinces, provincesLoading, groupStandingsByTotalTime, ...overview } = useSelector(
    (state: RootState) => state.residencyBases,
  );
  const load = () => {
    dispatch(getGroupProvincesSummaries());
    dispatch(getNationalOverview());
    dispatch(getGroupStandingsByTotalTime());
  };
  useBeforePaint(load);
  useReconnected(load);
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('control.residencyBases')} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <ResidencyHeader {...overview} />
        {(provincesLoading || provinces.length > 0) && (
          <View>
            <CustomModuleHeader
              testID="all_provinces"
              title={strings('residencyBases.provinces')}
              titleStyle={styles.title}
              onPressMore={provinces.length > SHOWN_PROVINCES ? () => openScene('allProvinces') : undefined}
            />
            <View style={styles.provinces}>
              {provincesLoading && <ProvincePlaceholder />}
              {provinces.slice(0, SHOWN_PROVINCES).map((province, index) => (
                <ProvincesCard key={index} data={province} index={index} language={language} />
              ))}
            </View>
          </View>
        )}
        <View>
          <CustomModuleHeader title={strings('residencyBases.standings')} titleStyle={styles.title} />
          <View style={styles.standings}>
            {groupStandingsByTotalTime.slice(0, SHOWN_BASES).map((base, index) => (
              <StandingsCard isShowSort key={base.kqvId + index} data={base} index={index} language={language} />
            ))}
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { gap: 20, padding: 16, paddingBottom: 40 },
  title: { fontSize: 16 },
  provinces: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', marginTop: 12 },
  standings: { marginTop: 12, paddingHorizontal: 12, borderRadius: 8, backgroundColor: '$backgroundThirdColor' },
});
