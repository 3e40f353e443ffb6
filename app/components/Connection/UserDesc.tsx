import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import type { DescribedMember } from './memberTexts';
import { UserDescInfo } from './UserDescInfo';
import { UserName } from './UserName';

interface Props {
  data?: DescribedMember | null;
  language: Language;
  nameLines?: number;
  numberOfLines?: number;
  showInstitutionOnly?: boolean;
  /** Says that the member is a friend already. */
  hasFriendIcon?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  nameContainerStyle?: StyleProp<ViewStyle>;
  nameStyle?: StyleProp<TextStyle>;
  logoContainerStyle?: StyleProp<ViewStyle>;
  descStyle?: StyleProp<TextStyle>;
}

const NOBODY = {};

/** Who a member is: the name, and below it position and institution. */
export function UserDesc({
  data = NOBODY,
  language,
  nameLines = 1,
  numberOfLines,
  showInstitutionOnly,
  ...props
}: Props) {
  useTheme();
  return (
    <View style={props.containerStyle}>
      <UserName
        data={data}
        language={language}
        numberOfLines={nameLines}
        containerStyle={props.nameContainerStyle}
        nameStyle={props.nameStyle}
        logoContainer={props.logoContainerStyle}
      />
      <UserDescInfo
        data={data}
        language={language}
        numberOfLines={numberOfLines}
        descStyle={props.descStyle}
        showInstitutionOnly={showInstitutionOnly}
      />
      {props.hasFriendIcon && <Text style={styles.friend}>{strings('contact.alreadyFriends')}</Text>}
    </View>
  );
}

const styles = createStyles({ friend: { marginTop: 15, fontSize: 12, color: '$commonDarkFont3' } });
