import { StyleSheet, Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { MustFit } from '../../platform/mustFit';
import { ifIphoneX } from '../../platform/screen';
import { config } from '../../services/config';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { CommonNavBar, type CommonNavBarProps } from '../NavBar/CommonNavBar';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props extends Pick<CommonNavBarProps, 'imageSourceRight' | 'rightLabel' | 'onPressRight'> {
  title: string;
  description?: string;
  /** The file of the background; without one there is a picture of our own. */
  url?: string;
  follow: boolean;
  showBtn: boolean;
  /** Called with the state that the button showed. */
  onPress: (follow: boolean) => void;
  language: Language;
}

/** The head of a topic's page: its name on a picture, and what it is about below. */
export function HeaderWithImageBackground({
  title,
  description,
  url,
  follow,
  showBtn,
  onPress,
  language,
  ...bar
}: Props) {
  useTheme();
  return (
    <View>
      <View style={styles.picture}>
        <Picture
          source={url ? `${config.staticAcademyIcon}${url}` : Images.academy.blue_bg}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
        <CommonNavBar
          {...bar}
          imageSource={Images.nav.nav_white_back}
          noTintColor
          showShadowStyle={false}
          containerStyle={styles.bar}
        />
        <MustFit value>
          <View style={styles.texts}>
            <Text accessibilityRole="header" numberOfLines={2} style={styles.title}>
              {title}
            </Text>
            {showBtn && (
              <PressableOpacity testID="follow_tag" hitSlop={9} style={styles.button} onPress={() => onPress(follow)}>
                <Text style={[styles.buttonText, language === 'zh' && !follow && styles.spaced]}>
                  {follow ? strings('contact.following') : strings('contact.follow')}
                </Text>
              </PressableOpacity>
            )}
          </View>
        </MustFit>
      </View>
      {Boolean(description) && (
        <View style={styles.introduction}>
          <Text selectable numberOfLines={5} style={styles.description}>
            {strings('academy.introduction')}: {description}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = createStyles({
  picture: { height: ifIphoneX(204, 180), overflow: 'hidden', backgroundColor: '$backgroundSecondColor' },
  bar: { backgroundColor: 'transparent' },
  texts: { flex: 1, alignItems: 'flex-start', justifyContent: 'center', paddingHorizontal: 20, paddingBottom: 12 },
  title: { ...FontStyles.style.bold, fontSize: 24, lineHeight: 32, color: ThemeColors.white },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 70,
    height: 26,
    marginTop: 12,
    borderWidth: 1,
    borderRadius: 13,
    borderColor: ThemeColors.white,
  },
  buttonText: { fontSize: 12, lineHeight: 16, color: ThemeColors.white },
  spaced: { letterSpacing: 5, marginRight: -5 },
  introduction: {
    marginBottom: '$grid',
    padding: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  description: { fontSize: 14, lineHeight: 21, color: '$commonDarkFont2' },
});
