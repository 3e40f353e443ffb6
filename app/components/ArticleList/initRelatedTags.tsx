import { type ComponentType, useEffect, useState } from 'react';
import { api } from '../../services/api';
import type { TagLabel } from '../../state/tag/tagRecords';
import { showError } from '../../utils/rootToast';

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
    const [relatedTags, setRelatedTags] = useState<readonly TagLabel[]>([]);
    const [loading, setLoading] = useState(Boolean(asked));
    useEffect(() => {
      if (!asked) return;
      api
        .getTagDetails({ tId: asked })
        .then((reply) => setRelatedTags(reply?.Tag?.RelatedTags ?? []))
        .catch(showError)
        .finally(() => setLoading(false));
    }, [asked]);
    return <Screen relatedTags={relatedTags} loading={loading} {...(props as unknown as Props)} TagId={tId} />;
  };
}
