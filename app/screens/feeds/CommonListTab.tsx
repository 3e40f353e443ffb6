import type { MedicalCaseTag } from '../../state/tag/tagRecords';
import { type ArticleListProps, CommonArticleList } from '../../components/ArticleList/CommonArticleList';
import { TagTabs } from '../../components/ArticleList/TagTabs';

interface Props extends ArticleListProps {
  data: readonly MedicalCaseTag[];
  fetchTags: () => void;
}

/** Articles with one page for all and one for each of the tags. */
export const CommonListTab = ({ data, ...listProps }: Props) => (
  <TagTabs
    tags={data}
    fetchTags={listProps.fetchTags}
    renderList={(TagId) => <CommonArticleList {...listProps} {...(TagId !== undefined && { TagId })} />}
  />
);
