import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import type { NameByLanguage } from '../../services/translations/byLanguage';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { CardTitle } from '../CardTitle';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { sectionStyles, sectionTitle } from './sectionStyles';

interface Props {
  data?: NameByLanguage | null;
  /** The expertise; else the research area. */
  isProfessions: boolean;
  language: Language;
  onPress?: (area: { data?: string; isProfessions: boolean }) => void;
}

/** What a member says of the own expertise or research. */
export function ProfessionalArea({ data, isProfessions, language, onPress }: Props) {
  useTheme();
  const text = data?.[language];
  return (
    <View style={[styles.card, sectionStyles.card]}>
      <CardTitle
        hiddenIcon
        type={isProfessions ? 'expertise' : 'research'}
        title={isProfessions ? strings('profile.expertise_area') : strings('profile.research_area')}
        customStyle={sectionTitle}
      />
      <PressableOpacity
        testID={isProfessions ? 'expertise' : 'research_area'}
        style={styles.row}
        onPress={() => onPress?.({ data: text, isProfessions })}
      >
        <Text numberOfLines={3} style={styles.text}>
          {text}
        </Text>
        <Picture source={Images.arrow.profile_label_right_arrow} style={styles.arrow} />
      </PressableOpacity>
    </View>
  );
}

const styles = createStyles({
  card: { backgroundColor: '$backgroundThirdColor' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingVertical: 12, paddingHorizontal: 16 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: '$commonDarkFont2' },
  arrow: { width: 16, height: 16, marginLeft: 8 },
});
