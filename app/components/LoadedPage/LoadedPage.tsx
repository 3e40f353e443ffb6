import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { createStyles } from '../../theme/styleSheet';
import { CommonNavBar, type CommonNavBarProps } from '../NavBar/CommonNavBar';
import { LoadedPart } from './LoadedPart';
import type { ApiRequest } from './useApiRequest';

interface Props<Data> extends CommonNavBarProps {
  request: ApiRequest<Data>;
  /** Data that the previous page already had. It is shown until the answer comes. */
  known?: Data;
  /** Stands there until the first answer. */
  placeholder?: ReactNode;
  renderPage: (data: NonNullable<Data>) => ReactNode;
}

/**
 * A page that shows the result of one request. Its navigation bar is there from the start, and a failed request can be
 * repeated.
 */
export function LoadedPage<Data>({ request, known, placeholder, renderPage, ...bar }: Props<Data>) {
  useTheme();
  useLanguage();
  return (
    <View style={styles.page}>
      <CommonNavBar {...bar} />
      <LoadedPart request={request} known={known} placeholder={placeholder} renderPart={renderPage} />
    </View>
  );
}

const styles = createStyles({ page: { flex: 1, backgroundColor: '$backgroundColor' } });
