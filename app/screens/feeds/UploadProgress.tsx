import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { objectStorage } from '../../platform/objectStorage';
import type { RootState } from '../../state/rootReducer';
import { getStatusBarHeight } from '../../platform/screen';
import { createStyles } from '../../theme/styleSheet';

/** The bar over the home feed while the pictures of a new post are on their way. */
export default function UploadProgress() {
  useTheme();
  const totalSize = useSelector(({ feeds }: RootState) => feeds.uploadTotalSize);
  const [sent, setSent] = useState(0);
  useEffect(() => {
    const listener = objectStorage.addListener('uploadProgress', ({ bytesSent, currentSize }) =>
      setSent((bytes) => bytes + (bytesSent || currentSize)),
    );
    return () => listener.remove();
  }, []);
  // Other uploads of the application report their bytes, too.
  const percent = totalSize ? Math.min(100, (100 * sent) / totalSize) : 0;
  return (
    <View accessibilityRole="progressbar" aria-valuenow={Math.round(percent)} style={styles.track}>
      <View style={[styles.bar, { width: `${percent}%` }]} />
    </View>
  );
}

const styles = createStyles({
  track: {
    position: 'absolute',
    top: getStatusBarHeight(true),
    left: 0,
    right: 0,
    height: 2,
    backgroundColor: '$progressBack',
  },
  bar: { height: 2, backgroundColor: '$themeColor' },
});
