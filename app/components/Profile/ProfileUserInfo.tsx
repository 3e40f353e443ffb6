import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { inEitherLanguage, type NameByLanguage } from '../../services/translations/byLanguage';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { isKolUser } from '../../utils/members';
import { KolLogo } from '../Connection/KolLogo';
import type { DescribedMember } from '../Connection/memberTexts';
import { UserDescInfo } from '../Connection/UserDescInfo';
import { Verified } from './Verified';

interface Props {
  data: DescribedMember & {
    Status?: string;
    MainDegree?: { DisplayText?: NameByLanguage } | null;
    OtherDegrees?: NameByLanguage | null;
  };
  language: Language;
  /** Adds how far the proof of the own identity is. */
  isSelf?: boolean;
  numberOfLines?: number;
  nameLines?: number;
  customStyles?: {
    container?: StyleProp<ViewStyle>;
    nameStyle?: StyleProp<TextStyle>;
    degreeStyle?: StyleProp<TextStyle>;
    descBox?: StyleProp<ViewStyle>;
    descStyle?: StyleProp<TextStyle>;
  };
}

/** " · MD, PhD"; further degrees count only beside a main one. */
function degreeText({ MainDegree, OtherDegrees }: Props['data'], language: Language) {
  const main = inEitherLanguage(MainDegree?.DisplayText, language);
  const others = inEitherLanguage(OtherDegrees, language);
  return main ? ` · ${main}${others ? `, ${others}` : ''}` : '';
}

/** Who a member is at the top of a profile: name with degrees, position and institution. */
export function ProfileUserInfo({ data, language, isSelf, numberOfLines = 2, nameLines = 1, customStyles }: Props) {
  useTheme();
  const { isKOL, IconFileName } = isKolUser(data.Identities);
  return (
    <View style={customStyles?.container}>
      <View style={styles.line}>
        <Text numberOfLines={nameLines} style={[styles.name, customStyles?.nameStyle]}>
          {inEitherLanguage(data.DisplayName, language)}
          <Text style={[styles.degree, customStyles?.degreeStyle]}>{degreeText(data, language)}</Text>
        </Text>
        {isKOL && <KolLogo IconfileName={IconFileName || undefined} />}
      </View>
      <View style={customStyles?.descBox}>
        <UserDescInfo
          data={data}
          language={language}
          numberOfLines={numberOfLines}
          descStyle={[styles.description, customStyles?.descStyle]}
        />
      </View>
      {isSelf && <Verified data={data} />}
    </View>
  );
}

const styles = createStyles({
  line: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  name: { ...FontStyles.style.bold, flexShrink: 1, fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  degree: { fontSize: 14, fontWeight: '400', color: '$commonDarkFont2' },
  description: { marginTop: 4, fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
});
