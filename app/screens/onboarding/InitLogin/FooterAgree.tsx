/*
 * Draws the agreement line of the sign-in page: a box to tick, a sentence with links to the two
 * legal scenes and, in some builds, a further notice. The ticked state belongs to the parent; a
 * press only reports the opposite of the current value. Word order and spacing of the sentence
 * depend on the language.
 */
import { Text, View } from 'react-native';
import { loginStyles } from '../../../components/Auth/loginStyles';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { Language } from '../../../services/constants/locale';
import { isGoogle } from '../../../services/device';
import { getLanguage, strings } from '../../../services/translations';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { LegalLink } from './LegalLink';

interface Props {
  isSelect: boolean;
  /**
   * Receives the new value, not the current one: a press on an empty box passes `true`.
   */
  onPress: (isSelect: boolean) => void;
}

/** The line with the box to tick before any road into an account but the visitor's. */
export function FooterAgree({ isSelect, onPress }: Props) {
  useTheme();
  const appName = strings('control.app_name');
  // In Chinese the app name stands before the terms and "and" has no spaces around it; in other
  // languages the name follows at the end after "of".
  const isChinese = getLanguage() === Language.ZH;
  // With `hitSlop` of 14 on each side the box of 24 reacts over 52. Its label is joined from the
  // sentence's parts, since the picture has no words to read out. In the notice below, empty
  // translations are filtered out so that `join` leaves no blank lines.
  return (
    <View style={loginStyles.footerContainer}>
      <View style={styles.row}>
        <PressableOpacity
          testID="agree_check_box"
          accessibilityRole="checkbox"
          aria-checked={isSelect}
          accessibilityLabel={[
            strings('login.agree'),
            strings('login.terms'),
            strings('login.and'),
            strings('login.policy'),
          ].join(' ')}
          hitSlop={14}
          style={styles.box}
          onPress={() => onPress(!isSelect)}
        >
          <Picture
            source={isSelect ? Images.common.contacts_icon_selected : Images.common.contacts_icon_uncheck}
            style={styles.tick}
          />
        </PressableOpacity>
        <Text style={styles.text}>
          {strings('login.agree')}
          <LegalLink scene="agreement" testID="agreement_entry">
            {` ${isChinese ? appName : ''}${strings('login.terms')} `}
          </LegalLink>
          {isChinese ? strings('login.and') : ` ${strings('login.and')} `}
          <LegalLink scene="privacy" testID="privacy_entry">
            {` ${strings('login.policy')} `}
          </LegalLink>
          {!isChinese && ` of ${appName}`}
        </Text>
      </View>
      {isGoogle && (
        <Text style={[styles.text, styles.shareKit]}>
          {[strings('login.um_share_policy1'), strings('login.um_share_policy2'), strings('login.um_share_policy3')]
            .filter(Boolean)
            .join('\n')}
        </Text>
      )}
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row' },
  box: { width: 24, height: 24, marginRight: 6, alignItems: 'center', justifyContent: 'center' },
  tick: { width: 16, height: 16 },
  text: { flex: 1, fontSize: 12, lineHeight: 20, paddingTop: 2, color: '$grayDarkFont2' },
  shareKit: { marginTop: 8, color: '$btnTheme' },
});
