import { type Component, type Ref, useEffect, useRef } from 'react';
import ReactNativeBlobUtil from 'react-native-blob-util';
import Pdf from 'react-native-pdf';
import { createStyles } from '../theme/styleSheet';
import type { PdfViewProps } from './pdfViewProps';

/** What the viewer knows of the file, although its types do not say so. */
type Viewer = Component<unknown, { isDownloaded: boolean; path: string }>;

const remove = (path: string) => ReactNativeBlobUtil.fs.unlink(path).catch(() => undefined);

/** A document with all its pages, one below the other. What was read before comes from the phone. */
export function PdfView({ address, isPrivate = false, onProgress, onError, renderLoading }: PdfViewProps) {
  const copy = useRef<string>(undefined);
  useEffect(
    () => () => {
      if (copy.current) void remove(copy.current);
    },
    [],
  );
  const viewer = useRef<Viewer>(null);
  const fail = (error: object) => {
    const file = viewer.current?.state;
    if (!file?.isDownloaded) return onError(error);
    // It has arrived, but is damaged or locked. The next visit must not find this copy.
    void remove(file.path);
    onError({ status: 200 });
  };
  return (
    <Pdf
      ref={viewer as Ref<never>}
      source={{ uri: address, cache: !isPrivate }}
      trustAllCerts={false}
      style={styles.document}
      progressContainerStyle={styles.loading}
      renderActivityIndicator={renderLoading}
      onLoadProgress={onProgress}
      onLoadComplete={(_pages, path) => {
        if (isPrivate) copy.current = path;
      }}
      onError={fail}
    />
  );
}

const styles = createStyles({
  document: { flex: 1, backgroundColor: '$backgroundColor' },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
