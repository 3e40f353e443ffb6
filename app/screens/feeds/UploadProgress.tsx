import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';

/** How much of a new post's pictures is uploaded, from 0 to 1. */
function useUploadProgress(isUploading: boolean, totalSize: number) {
  const [sent, setSent] = useState(0);
  useEffect(() => {
    if (!isUploading) return undefined;
    const isOver = new AbortController();
    const add = (progress: { bytesSent: number; currentSize: number }) =>
      setSent((bytes) => bytes + (progress.bytesSent || progress.currentSize));
    void import('../../platform/objectStorage').then(({ objectStorage }) => {
      if (isOver.signal.aborted) return;
      const listener = objectStorage.addListener('uploadProgress', add);
      isOver.signal.addEventListener('abort', () => listener.remove());
    });
    return () => {
      isOver.abort();
      setSent(0);
    };
  }, [isUploading]);
  // Other uploads of the application report their bytes, too.
  return totalSize ? Math.min(1, sent / totalSize) : 0;
}

/** The bar over the home feed while a post is on its way. */
export function UploadProgress() {
  useTheme();
  const { startPost, uploadTotalSize } = useSelector(({ feeds }: RootState) => feeds);
  const progress = useUploadProgress(startPost, uploadTotalSize);
  if (!startPost) return null;
  return (
    <View accessibilityRole="progressbar" aria-valuenow={Math.round(progress * 100)} style={styles.track}>
      <View style={[styles.bar, { width: `${progress * 100}%` }]} />
    </View>
  );
}

const styles = createStyles({
  track: { height: 2, backgroundColor: '$progressBack' },
  bar: { height: 2, backgroundColor: '$themeColor' },
});
