/*
 * Draws a patient as a checkbox row for a picker. The row holds no tick itself: a press dispatches
 * `selectPatient`, and the box follows what the store then lists under the picker's key. Rows with
 * the same `picker` and patient therefore agree wherever they are shown, and `useSendToPicked`
 * reads the same list when it sends.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { selectPatient } from '../../state/patientCare/actions';
import type { PatientRecord } from '../../state/patientCare/patientRecords';
import type { RootState } from '../../state/rootReducer';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { formatTime } from '../../utils/datePatterns';
import { getAddress } from '../Address';
import { Picture } from '../Picture/Picture';
import { DimmingPressable } from '../Pressable/PressableOpacity';
import { GenderIcon } from './GenderIcon';
import { DiseaseTagItem, PatientTypeTag } from './PatientTags';
import { ageText, shortName, withLines } from './patientTexts';

interface Props {
  item: PatientRecord;
  /**
   * The key of the list of ticked ids in the store. It must be the one given to `useSendToPicked`,
   * or the ticks are not what is sent.
   */
  picker: string;
}

/** A patient to tick in a picker. The ticks are kept in the store, which a search above the picker shares. */
export const SelectPatientItem = memo(function SelectPatientItem({ item, picker }: Props) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const { PatientId, Name, Gender, Birthdate, City, State, PatientType, DiseaseTags, AddedDate } = item;
  // The selector yields a plain boolean, so a tick elsewhere does not render this row again. A
  // picker in which nothing has been ticked may have no list yet, which counts as not selected.
  const selected = useSelector(({ patientCare }: RootState) =>
    Boolean(patientCare.selectedPatientIds[picker]?.includes(PatientId)),
  );
  // Shown only behind the date, so a patient without `AddedDate` has no place in the row either.
  const place = withLines(getAddress({ city: City, state: State, language }));
  // Role and `aria-checked` sit on the whole card, as the box is only a drawing. The disease tags
  // are keyed by `TagId`, which must not occur twice in one patient.
  return (
    <DimmingPressable
      testID={`pick_${PatientId}`}
      accessibilityRole="checkbox"
      aria-checked={selected}
      opacity={0.6}
      style={styles.card}
      onPress={() => dispatch(selectPatient(picker, PatientId))}
    >
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {shortName(Name, language)}
          </Text>
          <Text style={styles.age}>{ageText(Birthdate)}</Text>
          <GenderIcon gender={Gender} />
        </View>
        {Boolean(AddedDate) && (
          <Text numberOfLines={1} style={styles.about}>
            {`${formatTime(AddedDate, 'yyyy-MM-dd')}\u00a0\u00a0${place}`}
          </Text>
        )}
        <View style={styles.tags}>
          <PatientTypeTag type={PatientType} />
          {DiseaseTags?.map((tag) => (
            <DiseaseTagItem key={tag.TagId} item={tag} />
          ))}
        </View>
      </View>
      <View style={[styles.box, selected && styles.ticked]}>
        {selected && (
          <Picture source={Images.survey.icon_survey_select} tintColor={ThemeColors.white} style={styles.tick} />
        )}
      </View>
    </DimmingPressable>
  );
});

/**
 * The name may shrink but the age may not, so a long name is cut and the age stays readable. The
 * border takes 2 of the box's 22 points, which leaves 2 on each side of the 16-point tick.
 * `ticked` follows `box` in the style array and so replaces its border colour.
 */
const styles = createStyles({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  texts: { flex: 1, marginRight: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, ...FontStyles.style.bold, color: '$fontColor' },
  age: { flexShrink: 0, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  about: { marginTop: 4, fontSize: 13, lineHeight: 18, color: '$commonDarkFont2' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6, marginTop: 8 },
  box: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: '$iconColor',
  },
  ticked: { borderColor: '$btnTheme', backgroundColor: '$btnTheme' },
  tick: { width: 16, height: 16 },
});
