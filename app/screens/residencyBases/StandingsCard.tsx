import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { InstitutionLogo } from '../../components/InstitutionLogo';
import { RankColumn } from '../../components/Learn/RankColumn';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { GroupStanding } from '../../state/uptodate/learningRecords';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { renderCount } from '../../utils/counts';
import { renderHours } from './hours';

interface Props {
  data: GroupStanding;
  index: number;
  language: Language;
  isShowSort?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A training base and how long its members have learned. */
export function StandingsCard({ data, index, language, isShowSort, style }: Props) {
  useTheme();
  return (
    <PressableOpacity
      testID={`base_${index}`}
      style={[styles.row, style]}
      onPress={() => openScene('learnCenter', { gId: data.kqvId })}
    >
      {isShowSort && <RankColumn rank={index + 1} />}
      <View pointerEvents="none">
        <InstitutionLogo
          disabled
          logoFilename={data.LogoFilename}
          logoVersion={data.LogoVersion}
          logoStyle={styles.logo}
        />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {inEitherLanguage(data.GroupName, language)}
        </Text>
        <Text style={styles.text}>
          {renderCount(data.ResidentNumber ?? 0)} {strings('residencyBases.membersText')}
        </Text>
      </View>
      <Text numberOfLines={1} style={styles.hours}>
        {renderHours(data.AllTimeGroupTotalTime)}
      </Text>
      <Text style={styles.text}> {strings('residencyBases.hours')}</Text>
    </PressableOpacity>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12 },
  logo: { width: 50, height: 50, borderRadius: 8 },
  texts: { flex: 1, marginHorizontal: 12 },
  name: { fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  text: { fontSize: 12, lineHeight: 18, color: '$grayDarkFont2' },
  hours: {
    width: 54,
    fontSize: 20,
    lineHeight: 26,
    ...FontStyles.style.bold,
    textAlign: 'right',
    color: '$fontColor2',
  },
});
