/*
 * Renders one event as a row of a timeline, with a dot and line on the left and date, picture and
 * title on the right. Whether the event lies ahead is settled first and then governs both the
 * greyed styles and the disabled press. The row is memoised, so it renders again only when a prop
 * changes or its picture fails; a caller that passes a new onPress each time loses that benefit.
 */
import dayjs from 'dayjs';
import { memo, useState } from 'react';
import { Text, View } from 'react-native';
import { eventPicture } from '../../../components/Events/eventPicture';
import { Picture } from '../../../components/Picture/Picture';
import { TouchableHighlightEx } from '../../../components/Pressable/TouchableHighlightEx';
import { useTheme } from '../../../context/ThemeManager';
import { MustFit } from '../../../platform/mustFit';
import { CALENDAR } from '../../../services/constants/calendar';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import type { MedicalEvent } from '../../../state/events/medicalEvent';
import { EventPictures } from '../../../theme/eventPictures';
import { createStyles } from '../../../theme/styleSheet';
import { isAhead } from './monthOfEvents';

/**
 * Fixes the height of both the row and its content, and is exported so that others can reckon with
 * it.
 */
export const ROW_HEIGHT = 94;

interface Props {
  data: MedicalEvent;
  /**
   * Comes from the caller and is not taken from data.Date, which supplies only the day.
   */
  index: number;
  /** From 1 to 12. */
  month: number;
  language: Language;
  onPress: (EventId: string) => void;
}

/** An event in the calendar; one that lies ahead cannot be opened yet. */
export const MedicalTodayItem = memo(function MedicalTodayItem({ data, index, month, language, onPress }: Props) {
  useTheme();
  // Worked out once when the row is mounted. A row that receives another event keeps the old
  // answer, so rows need a key that belongs to the event.
  const [isFuture] = useState(() => isAhead(data, month));
  // Starts with the event's own picture, and onError swaps in the general one. Should that fail as
  // well, the same value is set again and React has nothing to update, so there is no loop. Like
  // isFuture, it is not recomputed for new data.
  const [source, setSource] = useState(() => eventPicture(data.FileName, language));
  // NaN stands in for a missing date because dayjs(undefined) means now, and the row would show
  // today's day. With NaN the date is invalid and the day becomes NaN.
  const day = dayjs(data.Date ?? NaN).date();
  // Chinese takes the number itself. Otherwise the name is looked up in CALENDAR from the far end:
  // month 12 reads index 0 and month 1 reads index 11, so a month outside 1 to 12 would miss the
  // table.
  const monthName = language === 'zh' ? month : CALENDAR[12 - month].id;
  return (
    <TouchableHighlightEx
      testID={`medical_event_${index}`}
      disabled={isFuture}
      aria-disabled={isFuture}
      style={styles.row}
      onPress={() => onPress(data.EventId)}
    >
      <MustFit value>
        <View style={styles.content}>
          <View style={styles.timeline}>
            <View style={[styles.dot, isFuture && styles.futureDot]} />
            <View style={[styles.line, isFuture && styles.futureLine]} />
          </View>
          <View style={styles.event}>
            <Text style={[styles.date, isFuture && styles.futureText]}>
              {strings('feeds.events_date', { month: monthName, day })}
            </Text>
            <View style={styles.what}>
              <Picture
                source={source}
                contentFit="cover"
                style={[styles.picture, isFuture && styles.futurePicture]}
                onError={() => setSource(EventPictures.event)}
              />
              <Text numberOfLines={2} style={[styles.title, isFuture && styles.futureText]}>
                {data.Title}
              </Text>
            </View>
          </View>
        </View>
      </MustFit>
    </TouchableHighlightEx>
  );
});

/**
 * The line runs past its row on purpose of the numbers: 7 of padding, 7 of dot and 87 of line make
 * 101, which is 94 plus the next row's padding of 7. It thus ends where the next dot begins, so a
 * change to ROW_HEIGHT calls for the same change to the line.
 */
const styles = createStyles({
  row: { height: ROW_HEIGHT },
  content: { flexDirection: 'row', height: ROW_HEIGHT, paddingHorizontal: 16 },
  timeline: { alignItems: 'center', width: 7, marginRight: 12, paddingTop: 7 },
  dot: { width: 7, height: 7, borderRadius: 3.5, backgroundColor: '$themeColor' },
  futureDot: { backgroundColor: '$grayDarkFont3' },
  line: { width: 1, height: 87, backgroundColor: '$themeColor', opacity: 0.5 },
  futureLine: { backgroundColor: '$grayDarkFont3', opacity: 0.35 },
  event: { flex: 1 },
  date: { fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  what: { flexDirection: 'row', alignItems: 'center', marginTop: 6 },
  picture: { width: 70, height: 45, borderRadius: 4 },
  futurePicture: { opacity: 0.4 },
  title: { flex: 1, marginLeft: 12, fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  futureText: { color: '$grayDarkFont3' },
});
