import { View } from 'react-native';
import { CustomModuleHeader } from '../../components/ModuleHeader/CustomModuleHeader';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import type { GroupStanding } from '../../state/uptodate/learningRecords';
import { createStyles } from '../../theme/styleSheet';
import { StandingsCard } from './StandingsCard';

const SHOWN = 10;

interface Props {
  title: string;
  groupStandingsByTotalTime: readonly GroupStanding[];
  language: Language;
}

/** The training bases that have learned most. */
export function Standings({ title, groupStandingsByTotalTime, language }: Props) {
  useTheme();
  return (
    <View>
      <CustomModuleHeader title={title} titleStyle={styles.title} />
      <View style={styles.standings}>
        {groupStandingsByTotalTime.slice(0, SHOWN).map((base, index) => (
          <StandingsCard isShowSort key={base.kqvId + index} data={base} index={index} language={language} />
        ))}
      </View>
    </View>
  );
}

const styles = createStyles({
  title: { fontSize: 16 },
  standings: { marginTop: 12, paddingHorizontal: 12, borderRadius: 8, backgroundColor: '$backgroundThirdColor' },
});
