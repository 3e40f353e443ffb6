import { useState } from 'react';
import { View } from 'react-native';
import { Empty } from '../../../components/Empty/Empty';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { useTheme } from '../../../context/ThemeManager';
import { PdfView } from '../../../platform/pdfView';
import { config } from '../../../services/config';
import { strings } from '../../../services/translations';
import type { ShowPDFParams } from '../../../state/academy/sceneParams';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { FileActionBar } from './FileActionBar';
import { NonPDFView } from './NonPDFView';
import { PDFProgressBar } from '../../../components/Academy/PDFProgressBar';

/** One document. A patient's file can also be copied as an address or downloaded, and need not be a document. */
export default function ShowPDF({
  title,
  pdf = '',
  url = config.staticGuidePdfUrl + encodeURIComponent(pdf),
  size = 0,
  additionButton = false,
  fileExt = '',
  folderId,
}: ShowPDFParams) {
  useTheme();
  const [error, setError] = useState(false);
  const [progress, setProgress] = useState(0);

  const content = () => {
    if (additionButton && fileExt.toUpperCase() !== 'PDF') return <NonPDFView />;
    if (error) return <Empty title={strings('common.error_link')} desc={strings('common.notfound')} />;
    return (
      <>
        <PdfView
          address={url}
          isPrivate={additionButton}
          onProgress={(loaded) => size && setProgress(Number(loaded.toFixed(2)))}
          onError={() => setError(true)}
          renderLoading={() => <PDFProgressBar progress={progress} size={size} />}
        />
        {additionButton && <FileActionBar folderId={folderId} fileExt={fileExt} fileName={pdf} />}
      </>
    );
  };

  return (
    <View style={styles.screen}>
      <CommonNavBar title={title} imageSource={Images.nav.close} leftLabel={strings('common.close')} />
      {content()}
    </View>
  );
}

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundThirdColor' } });
