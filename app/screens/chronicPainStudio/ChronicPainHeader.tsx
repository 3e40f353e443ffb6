/*
 * Draws the top of the studio: the title, the doctor with a picture, and the button for the code.
 * Two flags from the parent decide what is shown and where presses lead. For a doctor whose
 * practice is open, name and affiliation appear, and title and doctor do not react to presses.
 * Without an open practice a welcome stands there, and presses lead to the verification page. The
 * handlers for both kinds of press are wrapped in `authDecorator`.
 */
import { Text, View } from 'react-native';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { checkIsDark, useTheme } from '../../context/ThemeManager';
import { authDecorator } from '../../navigations/authDecorator';
import { openScene } from '../../navigations/navigation';
import { getStatusBarHeight } from '../../platform/screen';
import { analytics } from '../../services/analytics';
import { config } from '../../services/config';
import type { Language } from '../../services/constants/locale';
import { session } from '../../services/session';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { PracticeInfo } from '../../state/chronicPain/practiceInfo';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  isVisitor: boolean;
  /**
   * Decides alone whether title and doctor can be pressed and which page the code button opens.
   * The texts beside the picture also depend on `isVisitor`.
   */
  patientCareEnabled: boolean;
  /** Nothing until it has been read. */
  data: PracticeInfo | null;
  /**
   * Picks the doctor's name and affiliation; the other texts do not use it.
   */
  language: Language;
}

/**
 * Made once for the module, since it needs nothing from the props. `openCode` depends on a prop
 * and is therefore made in the component.
 */
const openVerification = authDecorator(() => openScene('serviceVerification'));

/** Whose studio it is, and the code by which patients join it. */
export function ChronicPainHeader({ isVisitor, patientCareEnabled, data, language }: Props) {
  // Needed for the code button and its arrow. The text colours have `$` names and do not ask for
  // it.
  const dark = checkIsDark(useTheme());
  // Both conditions count: a visitor sees the welcome even when the practice flag is true.
  const isOpen = patientCareEnabled && !isVisitor;
  // The demo environment has a fixed title, whatever the language.
  const title = session.isDemoEnv ? 'Halvora互联网医院 - 慢痛工作室' : strings('chronicPain.chronic_pain_studio');
  // The version decides, not the file name: without one, or before the data is there, the default
  // picture is used. As part of the address it gives a new picture a new address, so a copy cached
  // under the old one is not shown. With version 3 the address ends in `?v=3`.
  const avatar = data?.AvatarVersion
    ? `${config.staticDoctorsUrl}${data.AvatarFileName}?v=${data.AvatarVersion}`
    : Images.chronicPain.studio_default_avatar;

  const openCode = authDecorator(() => {
    // Counted within the wrapped function, so the event is sent when that function runs, just
    // before the page opens.
    analytics.onEvent('num_stud_qr_code');
    // The button stays in its place when the practice is not open, but then leads to the
    // verification.
    openScene(patientCareEnabled ? 'myQRCode' : 'serviceVerification');
  });

  // A doctor who already has a studio does not need the verification page.
  const Line = patientCareEnabled ? View : PressableOpacity;
  // `Line` is a plain `View` for an open practice, and a `View` ignores `onPress`, so the handler
  // can be given in both cases. The code button is 32 points high, and the `hitSlop` of 6 on each
  // side makes that 44 to touch. `darkCode` stands after `code` in the style list because the
  // later background wins.
  return (
    <View style={styles.header}>
      <Line testID="studio_title" onPress={openVerification}>
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </Line>
      <View style={styles.row}>
        <Line testID="studio_doctor" style={styles.doctor} onPress={openVerification}>
          <Picture
            source={avatar}
            placeholder={Images.chronicPain.studio_default_avatar as number}
            contentFit="cover"
            style={styles.avatar}
          />
          {isOpen ? (
            <View style={styles.texts}>
              <Text numberOfLines={1} style={styles.name}>
                {inEitherLanguage(data?.DisplayName, language)}
              </Text>
              <Text numberOfLines={1} style={styles.affiliation}>
                {inEitherLanguage(data?.Affiliation?.Name, language)}
              </Text>
            </View>
          ) : (
            <Text numberOfLines={2} style={[styles.texts, styles.welcome]}>
              {strings('chronicPain.welcome_open_studio')}
            </Text>
          )}
        </Line>
        <PressableOpacity
          testID="studio_qr_code"
          hitSlop={6}
          style={[styles.code, dark && styles.darkCode]}
          onPress={openCode}
        >
          <Picture source={Images.chronicPain.qrcode_icon} style={styles.codeIcon} />
          <Text style={styles.codeText}>{strings('patient.myQRCode2')}</Text>
          <Picture source={dark ? Images.arrow.gray_arrow : Images.arrow.right_arrow_white} style={styles.arrow} />
        </PressableOpacity>
      </View>
    </View>
  );
}

// In the light mode the texts stand on the coloured ground behind them.
const styles = createStyles({
  header: { paddingHorizontal: 16, paddingTop: getStatusBarHeight(true) + 20 },
  title: { ...FontStyles.style.bold, fontSize: 20, lineHeight: 28, color: '$whiteDarkFont' },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 12 },
  doctor: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 44, marginRight: 12 },
  avatar: { width: 42, height: 42, borderRadius: 21, borderWidth: 1.5, borderColor: ThemeColors.white },
  texts: { flex: 1, marginLeft: 10 },
  name: { ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: '$whiteDarkFont' },
  affiliation: { marginTop: 2, fontSize: 12, lineHeight: 17, color: '$whiteDarkFont2' },
  welcome: { fontSize: 15, lineHeight: 20, color: '$whiteDarkFont' },
  code: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 32,
    paddingLeft: 10,
    paddingRight: 8,
    borderRadius: 16,
    backgroundColor: ThemeColors.darkFont4,
  },
  darkCode: { backgroundColor: ThemeColors.darkThird },
  codeIcon: { width: 16, height: 16 },
  codeText: { marginHorizontal: 6, fontSize: 13, lineHeight: 18, color: '$whiteDarkFont' },
  arrow: { width: 12, height: 12 },
});
