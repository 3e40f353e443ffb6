import { openScene } from '../../../navigations/navigation';
import { analytics } from '../../../services/analytics';
import { config } from '../../../services/config';
import type { Language } from '../../../services/constants/locale';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { CourseSummary } from '../../../state/academy/courseSummary';
import { createStyles } from '../../../theme/styleSheet';
import { getLiveCourseType } from '../../../utils/courses';
import { CommonBanner } from '../../../components/Banner/CommonBanner';
import { BroadCastCard } from './BroadCastCard';
import { withShowCard } from './withShowCard';

const MOST_CARDS = 5;

interface Props {
  data: readonly CourseSummary[];
  language: Language;
}

/** The live courses that come next or are on. */
export const BroadCastModule = withShowCard(function BroadCasts({ data, language }: Props) {
  const renderCard = (course: CourseSummary, index: number) => {
    const { kqvId, Title, PreviewFileName } = course;
    const title = inEitherLanguage(Title, language);
    return (
      <BroadCastCard
        key={kqvId}
        index={index}
        language={language}
        type={getLiveCourseType(course.LiveStartDate, course.LiveEndDate)}
        Title={title}
        bgImage={PreviewFileName && `${config.staticVideoPreview}${PreviewFileName}`}
        ViewCount={course.ViewCount}
        SubscribeNumber={course.SubscribeNumber}
        LiveStartDate={course.LiveStartDate}
        onPress={() => {
          openScene('courseDetail', { cId: kqvId, row: course });
          analytics.onWrapperAttrEvent('tap_academy_live_card', title);
        }}
      />
    );
  };
  return <CommonBanner data={data.slice(0, MOST_CARDS)} renderItem={renderCard} contentContainerStyle={styles.cards} />;
});

const styles = createStyles({ cards: { paddingLeft: 16, paddingRight: 6 } });
