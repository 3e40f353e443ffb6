/*
 * Sums up a doctor's conclusion in a card: the advice, the diagnosis and the names of the
 * medicines, under a title that sits above the card. The texts are put into the reader's language
 * for display only. The scene that a press opens receives the values as the message holds them.
 */
import { Text, View } from 'react-native';
import { openScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import type { CardProps } from '../Chat/rowProps';
import { CareCard } from './CareCard';

/**
 * An empty `text` is replaced by a placeholder, so the title never stands alone. This covers both
 * a missing diagnosis and an empty list of medicines.
 */
const Item = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.item}>
    <Text style={styles.itemTitle}>{title}: </Text>
    <Text numberOfLines={3} style={styles.text}>
      {text || strings('patient.no_advice_item')}
    </Text>
  </View>
);

/** What a doctor concludes at the end of a consultation. */
export function DoctorAdviceMessage(props: CardProps) {
  const { language } = props;
  const { DoctorAdvice, Diagnosis, MedicineArray } = props.currentMessage;
  const medicines = Array.isArray(MedicineArray) ? MedicineArray : [];
  // Two medicines A and B become "A、B". Without medicines the result is an empty string, which
  // makes `Item` show its placeholder.
  const names = medicines.map(({ MedicineName }) => inEitherLanguage(MedicineName, language)).join('、');
  // Passes the untranslated fields and the original `MedicineArray`, not `medicines`, so the scene
  // has to cope with a value that is not an array.
  const open = () => openScene('viewDoctorAdvice', { data: { DoctorAdvice, Diagnosis, MedicineArray } });
  // Handed to `CareCard` through `above`, apart from the card's children, so the padding of
  // `styles.card` is not meant for it.
  const title = <Text style={styles.title}>{strings('patient.doctor_advice')}</Text>;
  return (
    <CareCard {...props} above={title} cardStyle={styles.card} onPress={open}>
      <Text numberOfLines={3} style={styles.text}>
        {inEitherLanguage(DoctorAdvice, language)}
      </Text>
      <Item title={strings('patient.diagnosis')} text={inEitherLanguage(Diagnosis, language)} />
      <Item title={strings('patient.medication_advice')} text={names} />
    </CareCard>
  );
}

const styles = createStyles({
  title: {
    width: 218,
    marginHorizontal: 16,
    paddingVertical: 6,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: ThemeColors.white,
    backgroundColor: '$doctorAdviceTitle',
    overflow: 'hidden',
  },
  card: { padding: 12 },
  text: { fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  item: { marginTop: 8 },
  itemTitle: { fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
});
