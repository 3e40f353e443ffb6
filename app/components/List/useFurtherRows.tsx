import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, type NativeScrollEvent, type NativeSyntheticEvent, Text, View } from 'react-native';
import { useLanguage } from '../../context/useLanguage';
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import { BaseColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { useNewest } from '../../utils/useNewest';
import { ListFooterComponent } from './ListFooterComponent';
import { type ScrollListeners, useNearEnd } from './useNearEnd';

const BURST = 400;

export interface FurtherRowsProps extends ScrollListeners {
  data: readonly unknown[] | null | undefined;
  /** How the loading of the rows stands. With it `canLoadMore` and `error` say nothing more. */
  status?: ListPageStatus;
  /** More pages exist. */
  canLoadMore?: boolean;
  /** The owner loads the rows anew. */
  refreshing: boolean;
  /** Asks the owner for the next page. */
  onEndReached?: (() => void) | null;
  /** How near the end has to be for that, in visible heights. */
  onEndReachedThreshold?: number | null;
  onRefresh?: () => void;
  hideFooter?: boolean;
  /** What the owner's last request failed with. A new one while a page is awaited tells that it will not come. */
  error?: unknown;
}

/** How a list whose rows belong to its owner asks for more of them and tells how that stands. */
export function useFurtherRows(props: FurtherRowsProps) {
  const { data, refreshing, onEndReached, onRefresh, hideFooter, error, status: pageStatus } = props;
  const canLoadMore = pageStatus ? pageStatus !== LIST_PAGE_STATUS.FINISH : props.canLoadMore;
  const onEndReachedThreshold = props.onEndReachedThreshold ?? 0.1;
  const count = data?.length ?? 0;
  const [status, setStatus] = useState<'firstLoad' | 'fetching' | 'failed' | 'waitNextFetch'>('firstLoad');
  const [whenAsked, setWhenAsked] = useState({ count, error });
  const lastReport = useRef(-Infinity);
  const afterBurst = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { isNearEnd, listeners } = useNearEnd(props, onEndReachedThreshold);

  if (status === 'fetching' || status === 'failed') {
    const hasFailed = pageStatus ? pageStatus === LIST_PAGE_STATUS.FAILED : error !== whenAsked.error;
    if (!canLoadMore || count !== whenAsked.count) setStatus('waitNextFetch');
    else if (status === 'fetching' && hasFailed) setStatus('failed');
  }

  const ask = () => {
    if (!count || !canLoadMore) return;
    setWhenAsked({ count, error });
    setStatus('fetching');
    onEndReached?.();
  };
  const newest = useNewest({ ask, status });
  useEffect(() => () => clearTimeout(afterBurst.current), []);

  return {
    /** The indicator belongs to the first load and to what the member pulls, not to further pages. */
    isRefreshing: status === 'firstLoad' && refreshing,
    refresh() {
      setStatus('firstLoad');
      onRefresh?.();
    },
    listProps: {
      ...listeners,
      onEndReachedThreshold,
      onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
        listeners.onScroll(event);
        // Who comes back to the end wants to see more, and not what failed.
        if (status === 'failed' && !isNearEnd()) setStatus('waitNextFetch');
      },
      onEndReached() {
        // The line that tells of the failure moves the end, which the list reports.
        if (status === 'failed') return;
        const isFirstOfBurst = performance.now() - lastReport.current >= BURST;
        lastReport.current = performance.now();
        clearTimeout(afterBurst.current);
        if (isFirstOfBurst) {
          ask();
          return;
        }
        // A quick answer with low rows leaves the list at its end, which it reports within the burst and never again.
        afterBurst.current = setTimeout(() => {
          const { status: now, ask: askNow } = newest.current;
          if (now !== 'fetching' && now !== 'failed' && isNearEnd()) askNow();
        }, BURST);
      },
      ListFooterComponent: hideFooter ? null : !canLoadMore && (count > 0 || status === 'waitNextFetch') ? (
        <AllLoaded />
      ) : status === 'fetching' ? (
        <View style={styles.row}>
          <ActivityIndicator size="small" color={BaseColors.theme} />
        </View>
      ) : status === 'failed' ? (
        <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={ask} />
      ) : null,
    },
  };
}

function AllLoaded() {
  useLanguage();
  return (
    <View style={styles.row}>
      <Text style={styles.text}>{strings('common.loaded_all')}</Text>
    </View>
  );
}

const styles = createStyles({
  row: { height: 44, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 13, lineHeight: 15, color: BaseColors.gray55 },
});
