import { type ReactNode, useState } from 'react';
import { PdfView } from '../../platform/pdfView';
import type { PdfViewProps } from '../../platform/pdfViewProps';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { ListFooterComponent } from '../List/ListFooterComponent';
import { PDFProgressBar } from './PDFProgressBar';

interface Props extends Pick<PdfViewProps, 'address' | 'isPrivate'> {
  /** In bytes; 0 when nobody has told. */
  size: number;
  /** What can be done with it. */
  children?: ReactNode;
}

/** A document, and how far it is loaded; one that could not be loaded is offered again. */
export function PdfDocument({ size, children, ...document }: Props) {
  const [hasFailed, setFailed] = useState(false);
  const [progress, setProgress] = useState(0);
  if (hasFailed) return <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={() => setFailed(false)} />;
  return (
    <>
      <PdfView
        {...document}
        onProgress={(loaded) => size && setProgress(Number(loaded.toFixed(2)))}
        onError={() => setFailed(true)}
        renderLoading={() => <PDFProgressBar progress={progress} size={size} />}
      />
      {children}
    </>
  );
}
