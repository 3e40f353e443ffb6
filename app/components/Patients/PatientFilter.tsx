/*
 * Renders the title and two chips, for the patient type and the disease group, through one local
 * function. The component keeps no state: the parent says which panel is open and what is chosen,
 * and a press just reports the kind of the chip through setType. Being open and having a choice
 * are independent, so a chip can show either, both or neither.
 */
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { PATIENT_FILTER_TYPE } from '../../state/patientCare/careEnums';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { DimmingPressable } from '../Pressable/PressableOpacity';
import type { FilterKind, PatientGroup } from './patientGroups';

interface Props {
  /** The panel that is open. */
  selectedType?: FilterKind;
  /**
   * Undefined while the list is not narrowed by type; the chip then shows its usual label.
   */
  patientType?: PatientGroup;
  disease?: PatientGroup;
  /**
   * Also called with the kind that is already open, so what a second press does is up to the
   * receiver.
   */
  setType: (kind: FilterKind) => void;
}

/** The bar above a list of patients: what it is narrowed by, and the way to the panels that change it. */
export function PatientFilter({ selectedType, patientType, disease, setType }: Props) {
  useTheme();
  const language = useLanguage();
  const chip = (kind: FilterKind, chosen: PatientGroup | undefined, usual: string) => {
    // Sets the arrow, the expanded state and the line below, while the colour depends on the
    // choice. With the disease panel open and just a type chosen, the disease chip has an up arrow
    // in the plain colour and the type chip a down arrow in the theme colour.
    const isOpen = kind === selectedType;
    const { top_icon: up, bottom_icon: down } = Images.patientCare;
    return (
      <DimmingPressable
        testID={`patient_filter_${kind}`}
        aria-expanded={isOpen}
        style={styles.chip}
        onPress={() => setType(kind)}
      >
        <Text numberOfLines={1} style={[styles.label, chosen && styles.chosen]}>
          {chosen ? inEitherLanguage(chosen.name, language) : usual}
        </Text>
        <Picture
          source={isOpen ? up : down}
          tintColor={styleVariable(chosen ? '$btnTheme' : '$fontColor2')}
          style={styles.arrow}
        />
        {isOpen && <View style={styles.tab} />}
      </DimmingPressable>
    );
  };
  return (
    <View style={styles.bar}>
      <Text style={styles.title}>{strings('patient.patient_list')}</Text>
      {chip(PATIENT_FILTER_TYPE.PatientType, patientType, strings('patient.type'))}
      {chip(PATIENT_FILTER_TYPE.Disease, disease, strings('patient.diseaseShort'))}
    </View>
  );
}

/**
 * The chips are as high as the bar, 48, so the line of an open one lies at the lower edge of the
 * bar. Its inset of 8 equals the chip's padding, which makes it as wide as label and arrow
 * together.
 */
const styles = createStyles({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingLeft: 16,
    paddingRight: 8,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  title: { flex: 1, fontSize: 16, lineHeight: 22, ...FontStyles.style.bold, color: '$fontColor' },
  chip: { flexDirection: 'row', alignItems: 'center', height: 48, paddingHorizontal: 8 },
  label: { maxWidth: 72, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  chosen: { color: '$btnTheme' },
  arrow: { width: 16, height: 16, marginLeft: 2 },
  tab: {
    position: 'absolute',
    left: 8,
    right: 8,
    bottom: 0,
    height: 2,
    borderRadius: 1,
    backgroundColor: '$btnTheme',
  },
});
