import { type ComponentType, type Ref, useState } from 'react';
import { useLanguage } from '../../context/useLanguage';
import { analytics } from '../../services/analytics';
import type { EventId } from '../../services/analytics/events';
import { strings } from '../../services/translations';
import { inEitherLanguage, type NameByLanguage } from '../../services/translations/byLanguage';
import { LinesPlaceholder } from '../CustomPlaceholder/LinesPlaceholder';
import { TagPager, type TagPagerHandle } from './TagPager';

/** With more tabs than this, the bar also offers them in a panel. */
const MOST_TABS = 5;

/** A related tag, in the form of tags or in that of a spot's entries. */
export interface RelatedTag {
  TagId?: string;
  TagName?: NameByLanguage;
  Title?: NameByLanguage;
  RouteData?: { TagId?: string };
}

interface BarProps {
  relatedTags?: readonly RelatedTag[];
  /** The tags are on their way. Only at first the list waits for them. */
  loading?: boolean;
  /** The tags come in the form of a spot's entries. */
  fromSpot?: boolean;
  /** Adds a page of its own after the first one. */
  showSecond?: boolean;
  secondLabel?: string;
  /** Counts the taps on tabs. */
  analyticsEvent?: EventId;
  onChangeTab?: (change: { from: number; to: number }) => void;
  ref?: Ref<TagPagerHandle>;
}

/** What the list of each page is given beside the properties of all. */
export interface RelatedTagPageProps {
  tabLabel?: string;
  relatedId?: string;
  isMyEduResourcePage?: boolean;
}

/** Splits a list into one page for all and one for each related tag. Without related tags the list stands alone. */
export function withRelatedTagBar<Props extends object>(List: ComponentType<Props & RelatedTagPageProps>) {
  return function RelatedTagBar({
    relatedTags = [],
    loading,
    fromSpot,
    showSecond,
    secondLabel = '',
    analyticsEvent,
    onChangeTab,
    ref,
    ...rest
  }: Props & BarProps) {
    const language = useLanguage();
    const listProps = rest as unknown as Props;
    const [isOpening, setOpening] = useState(loading);
    if (isOpening && !loading) setOpening(false);
    if (isOpening) return <LinesPlaceholder />;

    const pageOf = (key: string, title: string, own: RelatedTagPageProps) => ({
      key,
      title,
      content: <List {...listProps} {...own} tabLabel={title} />,
    });
    const pages = [
      pageOf('all', strings('academy.all'), {}),
      ...(showSecond ? [pageOf('second', secondLabel, { isMyEduResourcePage: true })] : []),
      ...relatedTags.map(({ TagId, TagName, Title, RouteData }) => {
        const relatedId = fromSpot ? RouteData?.TagId : TagId;
        return pageOf(`tag ${relatedId}`, inEitherLanguage(fromSpot ? Title : TagName, language), { relatedId });
      }),
    ];
    return (
      <TagPager
        ref={ref}
        pages={pages}
        hasBar={pages.length > 1}
        hasPanel={pages.length > MOST_TABS}
        onPressTab={(title) => analyticsEvent && analytics.onWrapperAttrEvent(analyticsEvent, title)}
        onChangeTab={onChangeTab}
      />
    );
  };
}
