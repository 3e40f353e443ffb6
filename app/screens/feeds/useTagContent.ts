import { useState } from 'react';
import type { Entity } from '../../components/EntityRow';
import { usePages } from '../../components/List/usePages';
import { usePlacedState } from '../../navigations/usePlace';
import { LONG_TAKE } from '../../services/constants/lists';
import { showError } from '../../utils/rootToast';
import { api } from '../../services/api';
import { useFollowedRecords } from '../../state/followedRecords';
import type { Tag } from '../../state/tag/tagRecords';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useNewest } from '../../utils/useNewest';
import { useStaysCurrent } from '../../utils/useReconnected';
import { keptIndex, kindsWithContent, MAP_PARAMS, type TagKind } from './tagKinds';

/** A tag with what carries it: a tab for each kind, of which the selected one is loaded page by page. */
export function useTagContent(TagId: string) {
  const [detail, setDetail] = useState<Tag>();
  const [following, setFollowing] = useState(false);
  const [tabs, setTabs] = usePlacedState<{ kinds: readonly TagKind[]; selected: number }>('tabs', {
    kinds: [],
    selected: 0,
  });
  const [loading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const [refreshing, setRefreshing] = useState(false);
  const { rows = [], status, pages } = usePages<Entity>({ pageSize: LONG_TAKE, keepsRows: true });
  const kind = tabs.kinds[tabs.selected] as TagKind | undefined;
  const newestTabs = useNewest(tabs);
  useFollowedRecords(pages, rows.length && kind ? MAP_PARAMS[kind].row : undefined);

  const loadRows = (of: TagKind) =>
    pages.start(async (_, skip) => (await MAP_PARAMS[of].fetch(TagId, { skip, take: LONG_TAKE })) ?? []);

  const loadDetail = () =>
    void api.getTagDetails({ tId: TagId }).then((reply) => {
      setDetail(reply.Tag);
      setFollowing(Boolean(reply.FollowingTag));
    }, showError);

  async function load() {
    loadDetail();
    try {
      const kinds = kindsWithContent(await api.countRelevantDataByTagId({ tId: TagId }));
      setFailed(false);
      if (kinds.length) {
        const shownTabs = newestTabs.current;
        const selected = keptIndex(shownTabs.selected, shownTabs.kinds, kinds);
        if (kinds[selected] !== shownTabs.kinds[shownTabs.selected]) pages.clear();
        setTabs({ kinds, selected });
        loadRows(kinds[selected]);
      }
    } catch (error) {
      setFailed(true);
      showError(error);
    }
    setLoading(false);
    setRefreshing(false);
  }
  useBeforePaint(() => void load());
  useStaysCurrent(() => void (kind ? loadDetail() : load()));

  return {
    detail,
    following,
    setFollowing,
    loading,
    hasFailed,
    tabs,
    kind,
    rows,
    status,
    refreshing,
    more: pages.more,
    refresh() {
      setRefreshing(true);
      void load();
    },
    selectTab(selected: number) {
      pages.clear();
      setTabs({ ...tabs, selected });
      loadRows(tabs.kinds[selected]);
    },
  };
}
