/*
 * Turns the ContentList of an academy into its rows. Both banner types become a Banner, and the
 * rest go to CustomWithTitleSwipeList with the items that shownItems cuts off for them. Each row
 * has its own RowBoundary. The "More" of a module comes back here through openList, which opens
 * the scene listByTagIds with what that scene needs to fetch the whole list.
 */
import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { CustomSwipeBanner } from '../../components/Banner/CustomSwipeBanner';
import { RowBoundary } from '../../components/List/RowBoundary';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import type { Language } from '../../services/constants/locale';
import { isInReview } from '../../services/device';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { ACADEMY_CONTENTS_TYPE, type AcademyModule, type CustomAcademy } from '../../state/customAcademy/academyRecord';
import type { SpotEvent } from '../../state/feeds/spotEvent';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { CustomWithTitleSwipeList } from './CustomWithTitleSwipeList';

const { AcademyBanner, AcademyBanner2, Expert } = ACADEMY_CONTENTS_TYPE;
const BANNER_SIZE = '?x-oss-process=image/resize,limit_0,w_714,h_198/crop,x_8,y_4,w_686,h_170';

interface Props {
  academy: Partial<CustomAcademy>;
  language: Language;
  refreshDate: number;
}

/**
 * Draws the events of one banner module as a swiper with a margin of 16 on both sides.
 */
function Banner({ events, language, academyName }: { events: SpotEvent[]; language: Language; academyName?: string }) {
  const { width } = useWindowDimensions();
  const inReview = useSelector(({ users }: RootState) => isInReview(users.appInReview));
  // Keeps the proportion of 343 to 85: a window 375 wide gives a banner of 343 by 85.
  const size = { width: width - 32, height: (85 * (width - 32)) / 343 };
  return (
    <CustomSwipeBanner
      data={inReview ? events.filter(({ RouteType }) => RouteType !== 'selectMedicine') : events}
      language={language}
      academyName={academyName}
      eventId="tap_special_academy_banner"
      ossParams={BANNER_SIZE}
      imageStyle={size}
      swiperContainer={[styles.banner, { width: size.width }]}
    />
  );
}

/** Without a `Length` all items are shown; with 0 or null none. */
const shownItems = ({ Content, Length }: AcademyModule) =>
  Array.isArray(Content) ? Content.slice(0, Length === undefined ? undefined : (Length ?? 0)) : [];

/** What an academy is made of, in the order that the server gives. */
export function AcademyModules({ academy, language, refreshDate }: Props) {
  const academyName = inEitherLanguage(academy.Name, language);

  // Gets the whole module from the pressed header, since the list needs its sorting, entity type
  // and tags as well as its name.
  const openList = (module: AcademyModule) => {
    const { Name, SortCol, EntityType, TagIds: tagIds, ContentType } = module;
    // The statistics know the modules by their Chinese names.
    analytics.onWrapperAttrEvent('tab_special_academy_more', `${academy.Name?.zh} -- ${Name?.zh}`);
    // Experts are looked up by academy, other items by tag. ListByTagIds makes the same choice by
    // EntityType 'User', so an Expert module has to carry that type for its aId to be used.
    const whose = ContentType === Expert ? { aId: academy.kqvId } : { tagIds };
    openScene('listByTagIds', { title: inEitherLanguage(Name, language), SortCol, EntityType, ...whose });
  };
  // Before the academy is read there is no ContentList, and the page then gets no rows.
  const contents = Array.isArray(academy.ContentList) ? academy.ContentList : [];
  // The index keeps the keys apart when two modules have the same type. It also ties a key to a
  // place: a module that moves from 1 to 2 gets another key.
  return contents.map((module, index) => (
    <RowBoundary key={`${module.ContentType}${index}`} item={module}>
      {module.ContentType === AcademyBanner || module.ContentType === AcademyBanner2 ? (
        <Banner events={module.Content ?? []} language={language} academyName={academyName} />
      ) : (
        <CustomWithTitleSwipeList
          item={module}
          data={shownItems(module)}
          language={language}
          academyName={academyName}
          refreshDate={refreshDate}
          onPressMore={openList}
        />
      )}
    </RowBoundary>
  ));
}

const styles = createStyles({ banner: { marginBottom: 30, borderRadius: 6 } });
