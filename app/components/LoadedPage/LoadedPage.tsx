import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { createStyles } from '../../theme/styleSheet';
import { ListFooterComponent } from '../List/ListFooterComponent';
import { LoadingView } from '../LoadingView';
import { CommonNavBar, type CommonNavBarProps } from '../NavBar/CommonNavBar';
import type { useApiRequest } from './useApiRequest';

interface Props<Data> extends CommonNavBarProps {
  request: ReturnType<typeof useApiRequest<Data>>;
  /** What the page is opened from may show some of it already. */
  known?: Data;
  /** Stands there until the first answer. */
  placeholder?: ReactNode;
  renderPage: (data: NonNullable<Data>) => ReactNode;
}

/** A page of what one request brings: its bar is there from the start, and a failed request can be repeated. */
export function LoadedPage<Data>({ request, known, placeholder, renderPage, ...bar }: Props<Data>) {
  useTheme();
  useLanguage();
  const { loading, run } = request;
  const data = request.data ?? known;
  return (
    <View style={styles.page}>
      <CommonNavBar {...bar} />
      {data ? (
        renderPage(data as NonNullable<Data>)
      ) : loading ? (
        (placeholder ?? <LoadingView />)
      ) : (
        <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={run} />
      )}
    </View>
  );
}

const styles = createStyles({ page: { flex: 1, backgroundColor: '$backgroundColor' } });
