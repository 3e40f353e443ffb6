import { useEffect, useRef } from 'react';
import ReactNativeBlobUtil from 'react-native-blob-util';
import Pdf from 'react-native-pdf';
import { createStyles } from '../theme/styleSheet';
import type { PdfViewProps } from './pdfViewProps';

/** A document with all its pages, one below the other. What was read before comes from the phone. */
export function PdfView({ address, isPrivate = false, onProgress, onError, renderLoading }: PdfViewProps) {
  const copy = useRef<string>(undefined);
  useEffect(
    () => () => {
      if (copy.current) ReactNativeBlobUtil.fs.unlink(copy.current).catch(() => undefined);
    },
    [],
  );
  return (
    <Pdf
      source={{ uri: address, cache: !isPrivate }}
      trustAllCerts={false}
      style={styles.document}
      progressContainerStyle={styles.loading}
      renderActivityIndicator={renderLoading}
      onLoadProgress={onProgress}
      onLoadComplete={(_pages, path) => {
        if (isPrivate) copy.current = path;
      }}
      onError={onError}
    />
  );
}

const styles = createStyles({
  document: { flex: 1, backgroundColor: '$backgroundColor' },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
