import { Text, View } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import { strings } from '../../../services/translations';
import type { MedWordDetail } from '../../../state/medicalEnglish/medWord';
import { sectionStyles } from './sectionStyles';

interface SectionProps {
  title: string;
  text?: string;
  /** Stands apart from the section above. */
  isApart: boolean;
}

const Section = ({ title, text, isApart }: SectionProps) =>
  Boolean(text) && (
    <View style={isApart && sectionStyles.apart}>
      <Text accessibilityRole="header" style={sectionStyles.title}>
        {title}
      </Text>
      {text?.split('\n').map((line, index) => (
        <Text key={index} selectable style={sectionStyles.text}>
          {line}
        </Text>
      ))}
    </View>
  );

/** What a word means, and how it is put together. */
export function Interpretation({ Explanation, Formation }: Pick<MedWordDetail, 'Explanation' | 'Formation'>) {
  useTheme();
  const { zh, en } = Explanation ?? {};
  if (!zh && !en && !Formation) return null;
  return (
    <View style={sectionStyles.section}>
      <Section title={strings('medWord.zh_definition')} text={zh} isApart={false} />
      <Section title={strings('medWord.en_definition')} text={en} isApart />
      <Section title={strings('medWord.word_formation')} text={Formation} isApart={Boolean(zh || en)} />
    </View>
  );
}
