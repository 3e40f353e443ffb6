import { type ComponentType, useState } from 'react';
import { api } from '../../services/api';
import type { TagLabel } from '../../state/tag/tagRecords';
import { useApiRequest } from '../LoadedPage/useApiRequest';

interface TagProps {
  TagId?: string;
  tagIds?: readonly string[];
}

export interface RelatedTagsProps {
  relatedTags: readonly TagLabel[];
  loading: boolean;
  /** Without the blank that links may bring along. */
  TagId: string;
}

/** Reads the tags related to the one that a screen is opened with. */
export function initRelatedTags<Props extends object>(Screen: ComponentType<Props & RelatedTagsProps>) {
  return function InitRelatedTags(props: Omit<Props, keyof RelatedTagsProps> & TagProps) {
    const { TagId = '', tagIds } = props;
    const tId = TagId.replace(' ', '');
    const [asked] = useState(tId || tagIds?.[0]);
    const { data, loading } = useApiRequest(async () => asked && (await api.getTagDetails({ tId: asked })));
    const relatedTags = (data && data.Tag?.RelatedTags) || [];
    return (
      <Screen
        relatedTags={relatedTags}
        loading={Boolean(asked) && loading}
        {...(props as unknown as Props)}
        TagId={tId}
      />
    );
  };
}
