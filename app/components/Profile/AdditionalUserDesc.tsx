import { type StyleProp, Text, type TextStyle, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { getNameFromObj, type NameByLanguage } from '../../services/translations/byLanguage';
import type { MemberDepartment } from '../../state/connection/memberSummary';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Address } from '../Address';
import { Picture, type PictureProps, type PictureSource } from '../Picture/Picture';
import { TextLink } from '../Pressable/TextLink';

interface Props {
  data: {
    Specialty?: { Name?: NameByLanguage | string } | null;
    /** An empty record once the member has cleared them. */
    SubSpecialties?: MemberDepartment[] | object | null;
    Country?: NameByLanguage;
    State?: NameByLanguage;
    City?: NameByLanguage;
    District?: NameByLanguage;
  };
  language: Language;
  locationIcon?: PictureSource;
  /** The post that introduces the member. */
  introFeedItemId?: string;
  customStyles?: {
    container?: StyleProp<ViewStyle>;
    line?: StyleProp<ViewStyle>;
    text?: StyleProp<TextStyle>;
    icon?: PictureProps['style'];
    location?: StyleProp<TextStyle>;
  };
}

const BESIDE_TEXT = 150;

/** The chosen parts of the specialty, else the whole. */
function specialtyText({ Specialty, SubSpecialties }: Props['data'], language: Language) {
  const name = getNameFromObj(Specialty, language);
  const parts = Array.isArray(SubSpecialties) ? (SubSpecialties as MemberDepartment[]) : [];
  const names = parts.map((part) => getNameFromObj(part, language)).filter(Boolean);
  return (name && names.join(language === Language.ZH ? '、' : ', ')) || name || strings('profile.noInfo');
}

/** What a member is specialised in, and where the member lives. */
export function AdditionalUserDesc({ data, language, introFeedItemId, customStyles, ...props }: Props) {
  useTheme();
  const { locationIcon = Images.profile.address_gray } = props;
  const { width } = useWindowDimensions();
  return (
    <View style={customStyles?.container}>
      <View style={[styles.line, customStyles?.line]}>
        <Text numberOfLines={1} style={[styles.text, { maxWidth: width - BESIDE_TEXT }, customStyles?.text]}>
          {specialtyText(data, language)}
        </Text>
        {Boolean(introFeedItemId) && (
          <TextLink style={styles.link} onPress={() => openScene('feedItemDetail', { FeedItemId: introFeedItemId! })}>
            {strings('contact.introduction')}
          </TextLink>
        )}
      </View>
      <View style={[styles.line, customStyles?.line]}>
        <Picture source={locationIcon} style={[styles.icon, customStyles?.icon]} />
        <Address
          data={data}
          language={language}
          showNoAddressText
          customStyles={[styles.text, styles.location, customStyles?.location]}
        />
      </View>
    </View>
  );
}

const styles = createStyles({
  line: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%', marginTop: 4 },
  text: { fontSize: 13, lineHeight: 18, color: '$commonDarkFont2' },
  link: { marginLeft: 8, fontSize: 13, lineHeight: 18, textDecorationLine: 'underline', color: '$themeColor' },
  location: { flexShrink: 1 },
  icon: { width: 14, height: 14, marginRight: 4 },
});
