import { type ReactNode, type Ref, useEffect, useEffectEvent, useState } from 'react';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { LinesPlaceholder } from '../CustomPlaceholder/LinesPlaceholder';
import { TagPager, type TagPagerHandle } from './TagPager';
import type { RelatedTag } from './withRelatedTagBar';

/** How long to wait for the tags, in milliseconds. */
const PATIENCE = 1000;

interface Props {
  tags: readonly RelatedTag[];
  fetchTags: () => void;
  /** Draws the list of a tag, or the list of everything when there is no tag. */
  renderList: (TagId?: string) => ReactNode;
  tabTestID?: string;
  ref?: Ref<TagPagerHandle>;
}

/** One page for all and one for each of the tags that editors have chosen. */
export function TagTabs({ tags, fetchTags, renderList, tabTestID, ref }: Props) {
  const language = useLanguage();
  const [loading, setLoading] = useState(true);
  const fetchFirst = useEffectEvent(fetchTags);
  useEffect(() => {
    fetchFirst();
    const timer = setTimeout(() => setLoading(false), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  if (loading && !tags.length) return <LinesPlaceholder />;
  const pages = [
    { key: 'all', title: strings('feeds.all_type'), content: renderList() },
    ...tags.map(({ TagId, RouteData, Title, TagName }) => {
      const id = RouteData?.TagId || TagId || '';
      return {
        key: `tag ${id}`,
        title: inEitherLanguage(Title, language) || inEitherLanguage(TagName, language),
        content: renderList(id),
      };
    }),
  ];
  return <TagPager ref={ref} pages={pages} hasPanel={tags.length > 0} tabTestID={tabTestID} />;
}
