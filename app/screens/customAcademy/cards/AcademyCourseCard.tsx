/*
 * Sizes a VideoCard for a horizontal strip of courses, taking the measures from the window's
 * width. The test id of the card is passed on as its label.
 */
import { useWindowDimensions } from 'react-native';
import { VideoCard } from '../../../components/Academy/VideoCard';
import type { CourseSummary } from '../../../state/academy/courseSummary';
import { createStyles } from '../../../theme/styleSheet';
import { type CardProps, cardStyles } from './cardProps';

/** A course in a strip of courses. */
export function AcademyCourseCard({ item, index, language, eventId, academyName, testID }: CardProps<CourseSummary>) {
  // Three fifths of the window, rounded down. At 375 wide the card is 225 and its cover 127 high,
  // as the cover keeps 225 to 127.
  const width = Math.floor(0.6 * useWindowDimensions().width);
  return (
    <VideoCard
      item={item}
      index={index}
      language={language}
      eventId={eventId}
      academyName={academyName}
      label={testID}
      smallLiveTips={false}
      liveTipsStyle={styles.tips}
      containerStyle={[cardStyles.card, cardStyles.inStrip, { width }]}
      coverBgStyle={{ width, height: Math.floor((127 / 225) * width) }}
      titleStyle={styles.title}
    />
  );
}

const styles = createStyles({ tips: { position: 'absolute', top: 0, left: 0 }, title: { minHeight: 40 } });
