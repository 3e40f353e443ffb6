import { StyleSheet, Text, type TextStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { getNameFromObj, inEitherLanguage } from '../../services/translations/byLanguage';
import { createStyles } from '../../theme/styleSheet';
import type { DescribedMember } from './memberTexts';

interface Props {
  data: DescribedMember;
  language: Language;
  /** A row of `themes`. */
  theme?: { fontColor2?: TextStyle };
}

/** A member's name and institution on one line. */
export function UserNameWithGroup({ data, language, theme }: Props) {
  useTheme();
  const institution = getNameFromObj(data.Affiliation, language);
  return (
    <Text numberOfLines={1} style={StyleSheet.compose(styles.text, theme?.fontColor2)}>
      {inEitherLanguage(data.DisplayName, language)}
      {institution ? ` · ${institution}` : ''}
    </Text>
  );
}

const styles = createStyles({ text: { flexShrink: 1, fontSize: 13, fontWeight: '500', color: '$fontColor3' } });
