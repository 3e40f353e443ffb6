/*
 * Shows a sheet in which departments are picked as tags, three to a row, with buttons to reset and
 * to submit. It holds no selection itself: the chosen ids come in as a prop, each press on a tag
 * reports a complete new selection, and the tags change once the caller passes that back. Closing,
 * resetting and submitting are likewise left to the caller's functions.
 */
import { ScrollView, Text, useWindowDimensions, View } from 'react-native';
import { TagButton } from '../../components/button/TagButton';
import { MaskedModal } from '../../components/Modal/MaskedModal';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { getSafeAreaInset } from '../../platform/screen';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { MeetupDepartment } from '../../state/meetup/meetupRecord';
import { NAV_BAR_HEIGHT } from '../../theme/adaptStyles';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  visible: boolean;
  language: Language;
  /**
   * The kqvId of each entry is what goes into the selection; its Name only makes the label.
   */
  departmentList: readonly MeetupDepartment[];
  /** The ids chosen so far; without any, all departments are meant. */
  chosen: readonly string[];
  /**
   * Receives the whole new selection, not the id that was pressed. An empty array stands for all
   * departments.
   */
  onChange: (chosen: string[]) => void;
  /**
   * Called by the close button and by a press on the mask. Neither undoes the presses already
   * reported through onChange.
   */
  hideModal: () => void;
  /**
   * The sheet neither clears its tags nor closes by itself here; both depend on what the caller
   * does.
   */
  reset: () => void;
  /**
   * Takes no ids, since the caller already has them from onChange.
   */
  done: () => void;
}

/** Chooses the departments whose meetups are shown. */
export function SelectDepartment({ visible, language, departmentList, chosen, onChange, ...presses }: Props) {
  useTheme();
  // Read through the hook so that the tags are sized anew when the window changes. The 60 taken
  // off below is the padding of 16 on both sides plus two gaps of 14. A window 390 wide gives tags
  // of 110, and 3 × 110 + 60 is 390 again. Change the padding or the gap and this number has to
  // follow, or the third tag may wrap.
  const { width } = useWindowDimensions();
  // Switches one id on or off in a new array and leaves the prop untouched. With 'a' and 'b'
  // chosen, pressing 'a' gives just 'b', and pressing 'c' gives 'a', 'b', 'c'. Removing the last
  // id gives an empty array, which makes the tag for all departments active.
  const press = (id: string) => onChange(chosen.includes(id) ? chosen.filter((one) => one !== id) : [...chosen, id]);
  // A plain function rather than a component, so it sets the React key itself. Index 0 belongs to
  // the tag for all, and the departments start at 1 to keep the keys distinct.
  const tag = (index: number, label: string, active: boolean, onPress: () => void) => (
    <TagButton
      key={index}
      index={index}
      label={label}
      language={language}
      active={active}
      style={[styles.tag, { width: (width - 60) / 3 }]}
      activeStyle={styles.activeTag}
      tagTextStyle={styles.tagText}
      activeTextStyle={styles.activeText}
      numberOfLines={2}
      onPress={onPress}
    />
  );
  return (
    <MaskedModal
      visible={visible}
      animationType="fade"
      label={strings('userInfo.department')}
      style={styles.mask}
      onPressMask={presses.hideModal}
    >
      <View style={styles.panel}>
        <View style={styles.head}>
          <Text accessibilityRole="header" style={styles.title}>
            {strings('userInfo.department')}
          </Text>
          <PressableOpacity
            testID="meetup_select_close"
            accessibilityLabel={strings('common.close')}
            style={styles.close}
            onPress={presses.hideModal}
          >
            <Picture source={Images.nav.close} style={styles.closeIcon} />
          </PressableOpacity>
        </View>
        <ScrollView contentContainerStyle={styles.tags}>
          {tag(0, strings('meetup.all'), !chosen.length, () => onChange([]))}
          {departmentList.map(({ kqvId, Name }, index) =>
            tag(index + 1, inEitherLanguage(Name, language), chosen.includes(kqvId), () => press(kqvId)),
          )}
        </ScrollView>
        <View style={styles.bar}>
          <PressableOpacity testID="meetup_select_reset" style={styles.button} onPress={presses.reset}>
            <Text style={styles.resetText}>{strings('meetup.reset')}</Text>
          </PressableOpacity>
          <PressableOpacity testID="meetup_select_submit" style={[styles.button, styles.submit]} onPress={presses.done}>
            <Text style={styles.submitText}>{strings('meetup.submit')}</Text>
          </PressableOpacity>
        </View>
      </View>
    </MaskedModal>
  );
}

/**
 * Read once when the module loads, so later changes of the inset are not followed. The bar adds it
 * to both its height and its bottom padding: an inset of 34 makes the bar 84 high and still leaves
 * the buttons about 50.
 */
const bottom = getSafeAreaInset().bottom;

/**
 * The top padding of the mask is the strip left free above the panel, which fills the rest. Tags
 * carry a transparent border from the start, so becoming active changes its colour without
 * shifting the label.
 */
const styles = createStyles({
  mask: { alignItems: 'stretch', justifyContent: 'flex-end', paddingTop: 87 + NAV_BAR_HEIGHT },
  panel: {
    flex: 1,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
    backgroundColor: '$backgroundThirdColor',
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 56, paddingLeft: 16 },
  title: { fontSize: 18, lineHeight: 25, fontWeight: '500', color: '$fontColor2' },
  close: { alignItems: 'center', justifyContent: 'center', width: 56, height: 56 },
  closeIcon: { width: 20, height: 20 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 14, paddingHorizontal: 16, paddingBottom: 24 },
  tag: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 4,
    backgroundColor: '$backgroundColor',
  },
  activeTag: { borderColor: '$themeColor' },
  // The longest names reach into the room at the sides.
  tagText: {
    maxWidth: '125%',
    marginHorizontal: -9,
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'center',
    color: '$fontColor2',
  },
  activeText: { color: '$themeColor' },
  bar: {
    flexDirection: 'row',
    height: 50 + bottom,
    paddingBottom: bottom,
    borderTopWidth: 0.5,
    borderTopColor: '$borderColor2',
  },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  submit: { backgroundColor: '$btnTheme' },
  resetText: { fontSize: 16, color: '$fontColor2' },
  submitText: { fontSize: 16, color: ThemeColors.white },
});
