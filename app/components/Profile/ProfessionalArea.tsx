import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import type { NameByLanguage } from '../../services/translations/byLanguage';
import { createStyles } from '../../theme/styleSheet';
import { CardTitle } from '../CardTitle';
import { ProfessionalAreaCard } from './ProfessionalAreaCard';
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
  return (
    <View style={[styles.card, sectionStyles.card]}>
      <CardTitle
        hiddenIcon
        type={isProfessions ? 'expertise' : 'research'}
        title={isProfessions ? strings('profile.expertise_area') : strings('profile.research_area')}
        customStyle={sectionTitle}
      />
      <ProfessionalAreaCard
        testID={isProfessions ? 'expertise' : 'research_area'}
        data={data}
        language={language}
        onPress={() => onPress?.({ data: data?.[language], isProfessions })}
      />
    </View>
  );
}

const styles = createStyles({ card: { backgroundColor: '$backgroundThirdColor' } });
