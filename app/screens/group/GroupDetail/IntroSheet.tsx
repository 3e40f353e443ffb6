/*
 * Shows the full introduction of an institution in a sheet that slides up over the page, followed
 * by the few facts that are known. It holds no state: the parent decides through visible whether
 * it shows, and both the mask and the close button report to the same onPress. The texts are
 * worked out again on each render from the group and the language, so missing fields simply leave
 * their place empty or drop out.
 */
import { ScrollView, Text, View } from 'react-native';
import { InstitutionLogo } from '../../../components/InstitutionLogo';
import { MaskedModal } from '../../../components/Modal/MaskedModal';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { ifIphoneX } from '../../../platform/screen';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { GroupDetail } from '../../../state/group/groupDetail';
import { FontStyles } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';

interface Props {
  groupDetail: Partial<GroupDetail>;
  visible: boolean;
  language: Language;
  /**
   * Asks the parent to close the sheet. Unless the parent then sets visible to false, the sheet
   * stays open.
   */
  onPress: () => void;
}

/** The whole introduction of an institution, and the facts about it. */
export function IntroSheet({ groupDetail, visible, language, onPress }: Props) {
  useTheme();
  const name = inEitherLanguage(groupDetail.GroupName, language);
  // Pairs of title and content, in the order shown. The filter drops a pair whose content is
  // missing, empty or zero, so a group with just a website and no size or year gives one row and
  // no bare titles. The titles also serve as React keys below, so two facts must not share one.
  const facts = [
    [strings('group.website'), groupDetail.Website],
    [strings('group.employeeSize'), inEitherLanguage(groupDetail.EmployeeSize?.DisplayText, language)],
    [strings('group.estYear'), groupDetail.EstYear],
  ].filter(([, content]) => content);

  // The name is used twice: as the label of the modal and as the visible header.
  return (
    <MaskedModal visible={visible} animationType="slide" label={name} style={styles.mask} onPressMask={onPress}>
      <View style={styles.sheet}>
        <View style={styles.head}>
          <InstitutionLogo
            disabled
            id={groupDetail.kqvId}
            logoFilename={groupDetail.LogoFilename}
            logoVersion={groupDetail.LogoVersion}
            logoStyle={styles.logo}
          />
          <Text accessibilityRole="header" numberOfLines={2} style={styles.name}>
            {name}
          </Text>
          <PressableOpacity
            testID="group_intro_close"
            accessibilityLabel={strings('common.close')}
            style={styles.close}
            onPress={onPress}
          >
            <Picture source={Images.nav.close} style={styles.cross} />
          </PressableOpacity>
        </View>
        <ScrollView contentContainerStyle={styles.content}>
          <Text selectable style={styles.text}>
            {inEitherLanguage(groupDetail.Intro, language)}
          </Text>
          {facts.map(([title, content]) => (
            <View key={title} style={styles.fact}>
              <Text style={styles.title}>{title}</Text>
              <Text selectable style={styles.text}>
                {content}
              </Text>
            </View>
          ))}
        </ScrollView>
      </View>
    </MaskedModal>
  );
}

/**
 * The top padding of the mask keeps a strip of the page in view, and the sheet takes the rest
 * through flex. Its height therefore does not depend on the length of the text; the ScrollView
 * takes up what does not fit. In the head, the name has flex 1 and wraps to two lines at most, so
 * that a long one does not push out the close button.
 */
const styles = createStyles({
  mask: { justifyContent: 'flex-end', paddingTop: ifIphoneX(130, 107), backgroundColor: 'rgba(0, 0, 0, 0.1)' },
  sheet: {
    flex: 1,
    width: '100%',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
    backgroundColor: '$backgroundThirdColor',
    boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.12)',
  },
  head: { flexDirection: 'row', alignItems: 'center', paddingTop: 20, paddingLeft: 16 },
  logo: { width: 50, height: 50 },
  name: { flex: 1, marginLeft: 12, ...FontStyles.style.bold, fontSize: 17, lineHeight: 23, color: '$fontColor' },
  close: { alignSelf: 'flex-start', alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  cross: { width: 20, height: 20 },
  content: { padding: 16, paddingBottom: ifIphoneX(50, 24) },
  text: { fontSize: 15, lineHeight: 23, color: '$fontColor2' },
  fact: { marginTop: 20 },
  title: { marginBottom: 4, fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
});
