import { type Component, type Ref, useEffect, useRef, useState } from 'react';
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
  const [isReadAnew, setReadAnew] = useState(false);
  const fail = async (error: object) => {
    const file = viewer.current?.state;
    if (!file?.isDownloaded) return onError(error);
    await remove(file.path);
    // The copy of an earlier visit may be damaged, but not the document itself.
    if (isReadAnew) onError({ status: 200 });
    else setReadAnew(true);
  };
  return (
    <Pdf
      key={String(isReadAnew)}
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
      onError={(error) => void fail(error)}
    />
  );
}

const styles = createStyles({
  document: { flex: 1, backgroundColor: '$backgroundColor' },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
