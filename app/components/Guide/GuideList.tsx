import { useCallback } from 'react';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { api } from '../../services/api';
import { GUIDES_PAYLOAD_TYPE } from '../../state/academy/contentTypes';
import type { GuideSummary } from '../../state/academy/guideSummary';
import { LIST_KEY_IN_RESPONSE } from '../../state/feeds/feedEnums';
import { createStyles } from '../../theme/styleSheet';
import type { ValueOf } from '../../utils/valueOf';
import { CommonList } from '../List/CommonList';
import { GuideListItem } from './GuideListItem';

export interface GuideListProps {
  /** The operation that reads a page. */
  fetchApi?: (query: never) => Promise<unknown>;
  isPostMethed?: boolean;
  /** The field of the reply that holds the guidelines, when the reply is no list. */
  dataKey?: string;
  payloadType?: ValueOf<typeof GUIDES_PAYLOAD_TYPE>;
  TagId?: string;
  tagIds?: readonly string[];
  /** The related tag whose page the list is. */
  relatedId?: string;
  SortCol?: string;
  searchTerm?: string;
  pageSize?: number;
}

function queryOf({ payloadType, TagId, tagIds = [], relatedId, SortCol, searchTerm }: GuideListProps): object {
  switch (payloadType) {
    case GUIDES_PAYLOAD_TYPE.GuidesWithTagIds:
      return { SortCol, TagIds: relatedId ? [...tagIds, relatedId] : tagIds, SearchTerm: searchTerm };
    case GUIDES_PAYLOAD_TYPE.Default:
      return { TagId, SearchTermTitle: searchTerm, SearchTermSetter: searchTerm };
    default:
      return {};
  }
}

const keyOf = ({ kqvId }: GuideSummary) => kqvId;

/** A paged list of guidelines, chosen by tags or by a searched text. */
export function GuideList({ payloadType = GUIDES_PAYLOAD_TYPE.Default, pageSize, ...props }: GuideListProps) {
  useTheme();
  const language = useLanguage();
  const renderRow = useCallback(
    ({ item, index }: { item: GuideSummary; index: number }) => (
      <GuideListItem item={item} index={index} language={language} />
    ),
    [language],
  );
  return (
    <CommonList<GuideSummary>
      testID="guide_list"
      requestFunc={props.fetchApi ?? api.getGuidesByTag}
      requestParams={{ ...queryOf({ ...props, payloadType }), ...(pageSize && { pageSize }) }}
      dataKey={props.dataKey ?? LIST_KEY_IN_RESPONSE.Guides}
      isPostMethed={props.isPostMethed}
      renderItem={renderRow}
      keyExtractor={keyOf}
      style={styles.list}
    />
  );
}

const styles = createStyles({ list: { backgroundColor: '$backgroundThirdColor' } });
