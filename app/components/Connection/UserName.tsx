import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { createStyles } from '../../theme/styleSheet';
import { isKolUser } from '../../utils/members';
import { KolLogo } from './KolLogo';
import type { DescribedMember } from './memberTexts';

interface Props {
  data?: DescribedMember | null;
  language: Language;
  numberOfLines?: number;
  containerStyle?: StyleProp<ViewStyle>;
  nameStyle?: StyleProp<TextStyle>;
  logoContainer?: StyleProp<ViewStyle>;
}

/** A member's name, with the mark of a key opinion leader. */
export function UserName({ data, language, numberOfLines = 1, containerStyle, nameStyle, logoContainer }: Props) {
  useTheme();
  const { isKOL, IconFileName } = isKolUser(data?.Identities);
  return (
    <View style={[styles.row, containerStyle]}>
      <Text numberOfLines={numberOfLines} style={[styles.name, nameStyle]}>
        {inEitherLanguage(data?.DisplayName, language)}
      </Text>
      {isKOL && <KolLogo IconfileName={IconFileName || undefined} logoContainer={logoContainer} />}
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', marginRight: 10, marginBottom: 5 },
  // A long name gives way to the mark behind it.
  name: { flexShrink: 1, fontSize: 14, lineHeight: 18, fontWeight: '500', color: '$fontColor2' },
});
