/*
 * Renders an empty page and at once replaces it with the scene that fits the member's state in the
 * store.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { useScene } from '../../navigations/useScene';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';

/** Where links to the report lead: to the report itself, or to what the member has to do first. */
export default function DataReportEntry({ initialIndex }: { initialIndex?: number }) {
  useTheme();
  const isVisitor = useSelector(({ auth }: RootState) => Boolean(auth.isVisitor));
  const patientCareEnabled = useSelector(({ users }: RootState) => Boolean(users.patientCareEnabled));
  const { replace } = useScene();
  // Navigation is a side effect and so waits until after the render. It runs again if the store's
  // values change while this page is still mounted.
  useEffect(() => {
    // Being a visitor outweighs the other flag. The tab index is handed on to the report alone.
    if (isVisitor) replace('onboard');
    else if (patientCareEnabled) replace('dataReport', { initialIndex });
    else replace('serviceVerification');
  }, [isVisitor, patientCareEnabled, initialIndex, replace]);
  return <View style={styles.page} />;
}

const styles = createStyles({ page: { flex: 1, backgroundColor: '$backgroundColor' } });
