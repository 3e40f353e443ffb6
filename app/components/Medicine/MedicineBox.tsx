/*
 * Draws the bar that counts the chosen medicines, with a button to confirm them. The selection and
 * the animation flag belong to the caller: the bar reads the length of ids and reports presses
 * through onPressBox and onOK. While nothing is chosen the box can't be pressed, but the confirm
 * button still can.
 */
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { DimmingPressable, PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  /** Of the chosen medicines. */
  ids?: readonly string[];
  /** Shows or hides what is in the box. */
  onPressBox: () => void;
  /** A medicine is going into the box. */
  showGif: boolean;
  /**
   * Gets no ids, so the caller confirms from its own selection. It can be called with nothing
   * chosen.
   */
  onOK: () => void;
  language: 'en' | 'zh';
}

/** Counts the chosen medicines and takes them over. */
export function MedicineBox({ ids = [], onPressBox, showGif, onOK, language }: Props) {
  useTheme();
  // Serves as a number and as a condition: 0 disables the box, picks the empty picture and leaves
  // the number in the colour of the text around it.
  const count = ids.length;
  // showGif is asked first, so the picture of a medicine going in wins even while count is still
  // 0. After that, count chooses between the filled and the empty box.
  const { insert_into_box, active_box, empty_box } = Images.medicine;
  return (
    <View style={styles.bar}>
      <DimmingPressable testID="medicine_box" disabled={!count} style={styles.box} onPress={onPressBox}>
        <Picture source={showGif ? insert_into_box : count ? active_box : empty_box} style={styles.picture} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.chosen}>
            {language === 'zh' && strings('medicine.selected_prev')}
            <Text style={count > 0 && styles.count}> {count} </Text>
            {strings('medicine.selected_num')}
          </Text>
          <Text numberOfLines={1} style={styles.limit}>
            {strings('medicine.limit_num')}
          </Text>
        </View>
      </DimmingPressable>
      <PressableOpacity testID="medicine_box_ok" style={styles.button} onPress={onOK}>
        <Text style={styles.buttonText}>{strings('common.confirm')}</Text>
      </PressableOpacity>
    </View>
  );
}

/**
 * Must stand above styles, which reads it as soon as the module loads. Being exported, it lets
 * other layouts follow the bar's height without repeating the number.
 */
export const BOX_HEIGHT = 64;

const styles = createStyles({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: BOX_HEIGHT,
    paddingHorizontal: 16,
    borderTopWidth: 0.5,
    borderTopColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  box: { flex: 1, flexDirection: 'row', alignItems: 'center', height: '100%' },
  picture: { width: 50, height: 50 },
  texts: { flex: 1, marginHorizontal: 8 },
  chosen: { fontSize: 15, lineHeight: 21, color: '$fontColor' },
  count: { color: '$themeColor' },
  limit: { fontSize: 12, lineHeight: 17, color: '$grayDarkFont2' },
  button: {
    width: 155,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: '$btnTheme',
  },
  buttonText: { fontSize: 16, lineHeight: 22, color: ThemeColors.white },
});
