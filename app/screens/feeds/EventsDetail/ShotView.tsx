/*
 * Draws the card of a medical event: the date beside a picture, then title and description, and a
 * footer with a QR code and the brand. ShotView takes the event apart and has its date split into
 * day, month and week, which EventHeader lays out. The language decides on the form of the date,
 * the choice of picture and the alignment of the text. Nothing here keeps state of its own.
 */
import { Text, View } from 'react-native';
import { eventPicture } from '../../../components/Events/eventPicture';
import { Picture, type PictureSource } from '../../../components/Picture/Picture';
import { QrCode } from '../../../components/QrCode';
import { useTheme } from '../../../context/ThemeManager';
import { config } from '../../../services/config';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import type { MedicalEvent } from '../../../state/events/medicalEvent';
import { EventPictures } from '../../../theme/eventPictures';
import { createStyles } from '../../../theme/styleSheet';
import { getTodayEventsDate } from '../../../utils/dates';

/**
 * The date fields arrive by spreading the result of getTodayEventsDate, so their names, odd
 * spelling included, must match the keys it returns.
 */
interface EventHeaderProps {
  curDate: number;
  /** Missing when the date cannot be read. */
  currentMounth?: string;
  currentWeek?: string;
  /**
   * Decides whether the month is shown as it comes or is shortened first.
   */
  isChinese: boolean;
  eventImage: PictureSource;
}

/**
 * Outside Chinese the month loses its last two characters and gains a slash: a text 'March, '
 * would become 'March /'. A missing month is passed through before slice is reached, which would
 * throw on undefined, and its line stays empty.
 */
function EventHeader({ curDate, currentMounth, currentWeek, isChinese, eventImage }: EventHeaderProps) {
  return (
    <View style={styles.header}>
      <View style={styles.date}>
        <Text style={styles.day}>{curDate}</Text>
        <Text style={styles.month}>
          {isChinese || !currentMounth ? currentMounth : `${currentMounth.slice(0, -2)} /`}
        </Text>
        <Text style={styles.month}>{currentWeek}</Text>
        <Text style={styles.label}>{strings('feeds.today_events')}</Text>
      </View>
      <View style={styles.pictures}>
        <Picture source={EventPictures.ground} style={styles.ground} />
        <Picture source={eventImage} contentFit="cover" style={styles.picture} />
      </View>
    </View>
  );
}

interface Props {
  /**
   * Each field may be missing. A missing title or description leaves its Text empty.
   */
  eventsDetail: Partial<MedicalEvent>;
  language: Language;
}

/** The card of a medical event, made to be kept and shared as a picture. */
export function ShotView({ eventsDetail, language }: Props) {
  useTheme();
  // Date is renamed so that it does not hide the global Date. A null date is turned into undefined
  // before it is passed on.
  const { Date: day, Title, Description, FileName } = eventsDetail;
  // Between English words that would leave wide gaps.
  const justified = language === 'zh' && styles.justified;
  // In other languages than Chinese justified is false, which React Native skips in a list of
  // styles. The QR code takes its address from the configuration, so it is the same on the card of
  // every event.
  return (
    <View style={styles.card}>
      <EventHeader
        {...getTodayEventsDate(language, day ?? undefined)}
        isChinese={language === 'zh'}
        eventImage={eventPicture(FileName, language)}
      />
      <Text style={[styles.title, justified]}>{Title}</Text>
      <Text style={[styles.description, justified]}>{Description}</Text>
      <View style={styles.footer}>
        <QrCode value={config.qaCodeUrl} size={60} />
        <View style={styles.brand}>
          <Text style={styles.name}>{strings('feeds.halvora')}</Text>
          <Text style={styles.slogan}>{strings('feeds.halvora_event')}</Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The ground fills its box of 181 by 104 and comes first, so it lies behind the picture. The
 * picture of 153 by 99 is centred on it, which leaves a rim of 14 at each side and 2.5 above and
 * below.
 */
const styles = createStyles({
  card: { padding: 16, borderRadius: 8, backgroundColor: '$backgroundThirdColor' },
  header: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 20 },
  date: { flexShrink: 1, justifyContent: 'space-between', minHeight: 104 },
  day: { fontSize: 40, lineHeight: 42, fontWeight: '600', color: '$themeColor' },
  month: { fontSize: 14, lineHeight: 18, color: '$fontColor2' },
  label: { fontSize: 12, lineHeight: 16, color: '$grayDarkFont3' },
  pictures: { width: 181, height: 104, alignItems: 'center', justifyContent: 'center' },
  ground: { position: 'absolute', top: 0, left: 0, width: 181, height: 104 },
  picture: { width: 153, height: 99, borderRadius: 6 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: '500', color: '$fontColor2' },
  description: {
    marginTop: 10,
    paddingBottom: 20,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    fontSize: 14,
    lineHeight: 24,
    color: '$fontColor2',
  },
  justified: { textAlign: 'justify' },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: 16 },
  brand: { flexShrink: 1, marginLeft: 12 },
  name: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: '$fontColor2' },
  slogan: { marginTop: 2, fontSize: 12, lineHeight: 17, color: '$grayDarkFont3' },
});
