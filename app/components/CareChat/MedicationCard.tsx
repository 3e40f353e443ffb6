/*
 * Lays out the card shared by messages about medication: a title, the diagnosis and the medicines
 * on a coloured ground, and the status below. The caller gives the title and the action of a
 * press, and the rest of the row's props pass through to `CareCard`. The status picks the colours
 * and the picture from one table.
 */
import { Text, View } from 'react-native';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { PRESCRIPTION_STATUS_THEME } from '../../state/patientCare/patientCareConstants';
import { createStyles } from '../../theme/styleSheet';
import type { CardProps } from '../Chat/rowProps';
import { Picture } from '../Picture/Picture';
import { BottomStatus } from './BottomStatus';
import { CardGround, CareCard } from './CareCard';

/**
 * The label is nested in the outer `Text`, so both flow as one line and are shortened together at
 * its end.
 */
const Line = ({ label, text }: { label: string; text: string }) => (
  <Text numberOfLines={1} style={styles.line}>
    <Text style={styles.label}>{label}: </Text>
    {text}
  </Text>
);

/**
 * `title` and `onPress` are taken out of the props before the rest is spread, so `row` holds only
 * what a chat row needs.
 */
interface Props extends CardProps {
  title: string;
  onPress: () => void;
}

/** The card of a prescription or a medication advice, with its status. A card with an unknown status is not shown. */
export function MedicationCard({ title, onPress, ...row }: Props) {
  const { currentMessage, language } = row;
  const { Diagnosis, text, PrescriptionStatus } = currentMessage;
  // A missing status and a status without an entry in the table both end up falsy here.
  const look = PrescriptionStatus && PRESCRIPTION_STATUS_THEME[PrescriptionStatus];
  if (!look) return null;
  // The picture is placed absolutely and comes before the lines, so a long text is drawn over it.
  return (
    <CareCard {...row} onPress={onPress} below={<BottomStatus status={PrescriptionStatus} />}>
      <Text style={styles.title}>{title}</Text>
      <CardGround colors={look.colors} style={styles.ground}>
        <Picture source={look.picture} style={styles.picture} />
        <View style={styles.lines}>
          <Line label={strings('prescription.diagnosisLabel')} text={inEitherLanguage(Diagnosis, language)} />
          <Line label={strings('prescription.rp')} text={inEitherLanguage(text, language)} />
        </View>
      </CardGround>
    </CareCard>
  );
}

const styles = createStyles({
  title: { paddingHorizontal: 12, fontSize: 16, lineHeight: 50, fontWeight: '500', color: '$fontColor' },
  ground: { minHeight: 80 },
  picture: { position: 'absolute', right: 0, bottom: 0, width: 82, height: 70 },
  lines: { padding: 12, gap: 8 },
  line: { fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  label: { color: '$grayDarkFont2' },
});
