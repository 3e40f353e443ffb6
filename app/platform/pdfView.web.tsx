import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { CommonButton } from '../components/button/CommonButton';
import { Picture } from '../components/Picture/Picture';
import { strings } from '../services/translations';
import { patientCare } from '../theme/images/practice';
import { createStyles } from '../theme/styleSheet';
import { fileNameFromAddress } from '../utils/fileNameFromAddress';
import { saveFile } from './saveFile';
import type { PdfViewProps } from './pdfViewProps';

/** Every document begins with it; what a server says in place of one does not. */
const MARK = '%PDF-';

async function readDocument(response: Response, onProgress: (progress: number) => void) {
  const total = Number(response.headers.get('Content-Length'));
  const parts: Uint8Array<ArrayBuffer>[] = [];
  let received = 0;
  const reader = response.body!.getReader();
  for (let piece = await reader.read(); !piece.done; piece = await reader.read()) {
    parts.push(piece.value);
    received += piece.value.length;
    if (total) onProgress(Math.min(received / total, 1));
  }
  // Always typed as a PDF: with another type, the browser would run a page with the application's own rights.
  const file = new Blob(parts, { type: 'application/pdf' });
  if (!response.ok || !(await file.slice(0, 1024).text()).includes(MARK)) throw { status: response.status };
  return file;
}

/** A document in the browser's own viewer. Browsers without one, as on most phones, get it as a file. */
export function PdfView({ address, isPrivate = false, onProgress, onError, renderLoading }: PdfViewProps) {
  const [file, setFile] = useState<Blob>();
  const [fileAddress, setFileAddress] = useState<string>();
  const tellProgress = useEffectEvent(onProgress);
  const tellError = useEffectEvent(onError);

  useEffect(() => {
    const request = new AbortController();
    let shown: string | undefined;
    const load = async () => {
      try {
        const response = await fetch(address, {
          signal: request.signal,
          cache: isPrivate ? 'no-store' : 'default',
        });
        const document = await readDocument(response, (progress) => tellProgress(progress));
        shown = URL.createObjectURL(document);
        setFile(document);
        setFileAddress(shown);
      } catch (error) {
        if (!request.signal.aborted) tellError(error as object);
      }
    };
    void load();
    return () => {
      request.abort();
      if (shown) URL.revokeObjectURL(shown);
    };
  }, [address, isPrivate]);

  const name = fileNameFromAddress(address);
  if (!file) return <View style={styles.centre}>{renderLoading()}</View>;
  if (navigator.pdfViewerEnabled) {
    return <iframe title={name} src={fileAddress} style={{ flex: 1, width: '100%', border: 0 }} />;
  }
  return (
    <View style={styles.centre}>
      <Picture source={patientCare.pdf} style={styles.picture} />
      <View style={styles.button}>
        <CommonButton testID="pdf_save" onPress={() => saveFile(file, name)}>
          {strings('common.download')}
        </CommonButton>
      </View>
    </View>
  );
}

const styles = createStyles({
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 64, height: 64, marginBottom: 24 },
  button: { width: 180, height: 48 },
});
