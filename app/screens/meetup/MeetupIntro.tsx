/*
 * Draws the head of a meetup's page: its title, then rows for departments, time and place. The
 * component turns each piece of the record into plain text, and the row leaves itself out when
 * that text is empty. So a missing value is passed down as an empty string and needs no condition
 * of its own in the layout.
 */
import { Text, View } from 'react-native';
import { getAddress } from '../../components/Address';
import { Picture } from '../../components/Picture/Picture';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { Meetup, MeetupDepartment } from '../../state/meetup/meetupRecord';
import { icon, type TintedIcon } from '../../theme/images/icon';
import { createStyles } from '../../theme/styleSheet';
import { getDateTime } from '../../utils/dates';

/**
 * Built once when the module loads and shared by all renders. The bundler resolves the required
 * paths ahead of time, so they have to stay literal strings.
 */
const icons = {
  department: icon(require('lucide-static/icons/stethoscope.svg'), '$iconColor'),
  time: icon(require('lucide-static/icons/clock.svg'), '$iconColor'),
  place: icon(require('lucide-static/icons/map-pin.svg'), '$iconColor'),
};

function Row({ source, label, text }: { source: TintedIcon; label: string; text: string }) {
  // Takes the icon and the label away together with the text, so no heading is left without
  // content.
  if (!text) return null;
  return (
    <View style={styles.row}>
      <Picture source={source} style={styles.icon} />
      <View style={styles.texts}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.text}>{text}</Text>
      </View>
    </View>
  );
}

interface Props {
  detail?: Meetup;
  departments?: readonly MeetupDepartment[];
  /**
   * When set, this wins over the list of departments, even over an empty one.
   */
  includeAllDepartments?: boolean;
  language: Language;
}

/** What a meetup is about, for whom, when and where. */
export function MeetupIntro({ detail, departments = [], includeAllDepartments, language }: Props) {
  // Has to run before the early return below, because React needs the same hooks on each render,
  // with or without a detail.
  useTheme();
  if (!detail) return null;
  const { Title, StartDate, EndDate, HourMinuteSelected } = detail;
  // Names that come out empty are dropped before joining, or they would leave stray separators:
  // 'A', '' and 'B' give 'A | B'. With no names left the joined text is '', and the whole row
  // disappears.
  const names = departments.map(({ Name }) => inEitherLanguage(Name, language)).filter(Boolean);
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.title}>
        {inEitherLanguage(Title, language)}
      </Text>
      <Row
        source={icons.department}
        label={strings('meetup.department')}
        text={includeAllDepartments ? strings('meetup.all_department') : names.join(' | ')}
      />
      <Row
        source={icons.time}
        label={strings('meetup.time')}
        text={StartDate ? getDateTime(StartDate, EndDate, HourMinuteSelected) : ''}
      />
      <Row source={icons.place} label={strings('meetup.location')} text={getAddress({ data: detail, language })} />
    </View>
  );
}

const styles = createStyles({
  section: { padding: 16, backgroundColor: '$backgroundThirdColor' },
  title: { marginBottom: 4, fontSize: 22, lineHeight: 31, fontWeight: '500', color: '$fontColor2' },
  row: { flexDirection: 'row', marginTop: 16 },
  icon: { width: 18, height: 18, marginTop: 1, marginRight: 12 },
  texts: { flex: 1 },
  label: { fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
  text: { marginTop: 3, fontSize: 15, lineHeight: 22, color: '$fontColor2' },
});
