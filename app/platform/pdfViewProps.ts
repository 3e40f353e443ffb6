import type { ReactElement } from 'react';

export interface PdfViewProps {
  address: string;
  /** A document of a patient: no copy of it stays on the device. */
  isPrivate?: boolean;
  /** From 0 to 1. */
  onProgress: (progress: number) => void;
  /** The document cannot be loaded, or is none. The status is the server's, where it has answered. */
  onError: (error: { status?: number }) => void;
  /** Stands in place of the document while it loads. */
  renderLoading: () => ReactElement;
}
