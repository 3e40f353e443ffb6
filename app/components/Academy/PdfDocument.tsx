import { type ReactNode, useState } from 'react';
import { PdfView } from '../../platform/pdfView';
import type { PdfViewProps } from '../../platform/pdfViewProps';
import { isDecided } from '../../services/api/http';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import { EmptyWithoutButton } from '../Empty/EmptyWithoutButton';
import { ListFooterComponent } from '../List/ListFooterComponent';
import { PDFProgressBar } from './PDFProgressBar';

interface Props extends Pick<PdfViewProps, 'address' | 'isPrivate'> {
  /** In bytes; 0 when it is unknown. */
  size: number;
  /** Controls for the document. */
  children?: ReactNode;
}

/**
 * A document with its loading progress. After a failure the member can try again, unless the document does not exist.
 */
export function PdfDocument({ size, children, ...document }: Props) {
  const [error, setError] = useState<{ status?: number }>();
  const [progress, setProgress] = useState(0);
  if (error && isDecided(error))
    return <EmptyWithoutButton title={strings('common.error_link')} desc={strings('common.notfound')} />;
  if (error) return <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={() => setError(undefined)} />;
  return (
    <>
      <PdfView
        {...document}
        onProgress={(loaded) => size && setProgress(Number(loaded.toFixed(2)))}
        onError={setError}
        renderLoading={() => <PDFProgressBar progress={progress} size={size} />}
      />
      {children}
    </>
  );
}
