/*
 * Draws one patient as a row with avatar, name, labels and up to two lines of detail, and opens
 * that patient's page on a press. `isMyPatients` chooses between two forms: personal details with
 * disease groups, or just the date of registration. The texts are built from the record on each
 * render, and the row keeps no state of its own.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { GENDER_TYPE } from '../../state/patientCare/patientCareConstants';
import type { PatientRecord } from '../../state/patientCare/patientRecords';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { formatTime } from '../../utils/datePatterns';
import { getAddress } from '../Address';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { PatientAvatar } from './PatientAvatar';
import { ChannelTag, PatientTypeTag } from './PatientTags';
import { ageText, shortName, withLines } from './patientTexts';

interface Props {
  item: PatientRecord;
  /**
   * Shown unless it is switched off. It changes only the look, as the whole row can be pressed
   * either way.
   */
  showButton?: boolean;
  /** Off: the row tells when the patient has registered, in place of who it is. */
  isMyPatients?: boolean;
}

/** Non-breaking spaces: browsers would merge several ordinary ones into one. */
const GAP = '\u00a0\u00a0\u00a0';

/**
 * Joins gender and age by a space, then sets the place apart by the wider gap. Empty parts are
 * dropped before each join, so a patient without gender and age starts with the place, with no gap
 * before it. `withLines` is applied to the address alone: "A B" becomes "A | B", while the space
 * between gender and age stays.
 */
function aboutPatient({ Gender, Birthdate, City, State }: PatientRecord, language: Language) {
  const person = [Gender && GENDER_TYPE[Gender], ageText(Birthdate)].filter(Boolean).join(' ');
  return [person, withLines(getAddress({ city: City, state: State, language }))].filter(Boolean).join(GAP);
}

/** A patient in a list; a press opens the patient's page. */
export const PatientsItem = memo(function PatientsItem({ item, showButton = true, isMyPatients = true }: Props) {
  useTheme();
  const language = useLanguage();
  // `AddedDate` is not printed here; for the doctor's own patients it decides whether the line
  // about the person appears. In the other form `RegisterDate` decides, and is also the text.
  const { PatientId, Name, Gender, PatientType, AcquireChannel, DiseaseTags, AddedDate, RegisterDate } = item;
  // A function, so that the date is formatted only in the form that shows it.
  const registered = () => `${strings('patient.apply_date')}：${formatTime(RegisterDate, 'yyyy-MM-dd')}`;
  const open = () => {
    analytics.onEvent('tap_myPatients_patientItem');
    openScene('patientDetail', { pId: PatientId });
  };
  // The button on the right has no press handler, so a tap on it counts for the row. The
  // conditions are made real booleans, because React would render a bare 0 or empty string, and
  // React Native takes text only inside `Text`.
  return (
    <PressableOpacity testID={`patient_${PatientId}`} opacity={0.6} style={styles.row} onPress={open}>
      <PatientAvatar gender={Gender} size={44} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {shortName(Name, language)}
          </Text>
          <PatientTypeTag type={PatientType} />
          <ChannelTag channel={AcquireChannel} />
        </View>
        {Boolean(isMyPatients ? AddedDate : RegisterDate) && (
          <Text numberOfLines={1} style={styles.about}>
            {isMyPatients ? aboutPatient(item, language) : registered()}
          </Text>
        )}
        {isMyPatients && Boolean(DiseaseTags?.length) && (
          <Text numberOfLines={1} style={styles.diseases}>
            {DiseaseTags?.map(({ TagName }) => inEitherLanguage(TagName, language)).join('、')}
          </Text>
        )}
      </View>
      {showButton && (
        <View style={styles.button}>
          <Text style={styles.buttonText}>{strings('common.view')}</Text>
        </View>
      )}
    </PressableOpacity>
  );
});

/**
 * With the labels beside the name, a row needs 12 + 22 + 4 + 18 + 12 = 68 points, so `minHeight`
 * lifts it to 76. Disease groups add 2 + 18, which makes 88, and the row grows.
 */
const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 76,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  texts: { flex: 1, marginLeft: 12 },
  // Beside a button, English tags need a line of their own.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, rowGap: 4 },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, ...FontStyles.style.bold, color: '$fontColor' },
  about: { marginTop: 4, fontSize: 13, lineHeight: 18, color: '$commonDarkFont2' },
  diseases: { marginTop: 2, fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
  button: { marginLeft: 12, paddingHorizontal: 14, borderWidth: 0.5, borderRadius: 14, borderColor: '$btnTheme' },
  buttonText: { fontSize: 13, lineHeight: 26, color: '$btnTheme' },
});
