import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { createStyles } from '../../theme/styleSheet';
import { type DescribedMember, getUserDescText } from './memberTexts';

interface Props {
  data?: DescribedMember | null;
  language: Language;
  numberOfLines?: number;
  descStyle?: StyleProp<TextStyle>;
  customStyles?: { descStyle?: StyleProp<TextStyle> };
  showInstitutionOnly?: boolean;
}

/** A member's position and institution. Without either, the line stays empty and keeps its height. */
export function UserDescInfo({ data, language, numberOfLines = 2, showInstitutionOnly, ...styled }: Props) {
  useTheme();
  if (!data) return null;
  const text = showInstitutionOnly
    ? inEitherLanguage((data.Affiliation?.Name ? data.Affiliation : data.Education)?.Name, language)
    : getUserDescText(data, language);
  return (
    <Text numberOfLines={numberOfLines} style={[styles.text, styled.customStyles?.descStyle ?? styled.descStyle]}>
      {text}
    </Text>
  );
}

const styles = createStyles({ text: { minHeight: 16, fontSize: 12, color: '$commonDarkFont2' } });
