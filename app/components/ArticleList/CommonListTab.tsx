import { useEffect, useState } from 'react';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import type { MedicalCaseTag } from '../../state/tag/tagRecords';
import { LoadingView } from '../LoadingView';
import { type ArticleListProps, CommonArticleList } from './CommonArticleList';
import { TagPager } from './TagPager';

/** So long the tags are waited for. */
const PATIENCE = 1000;

interface Props extends ArticleListProps {
  data: readonly MedicalCaseTag[];
  fetchTags: () => void;
}

/** Articles with one page for all and one for each of the tags. */
export function CommonListTab({ data, ...listProps }: Props) {
  const { fetchTags } = listProps;
  const language = useLanguage();
  const [loading, setLoading] = useState(true);
  useEffect(() => {
    fetchTags();
    const timer = setTimeout(() => setLoading(false), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  if (loading && !data.length) return <LoadingView />;
  const pages = [
    { key: 'all', title: strings('feeds.all_type'), content: <CommonArticleList {...listProps} /> },
    ...data.map(({ TagId, RouteData, Title, TagName }) => {
      const id = RouteData?.TagId || TagId || '';
      return {
        key: `tag ${id}`,
        title: Title?.[language] || TagName?.[language] || '',
        content: <CommonArticleList {...listProps} TagId={id} />,
      };
    }),
  ];
  return <TagPager pages={pages} hasPanel={data.length > 0} />;
}
