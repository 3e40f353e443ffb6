import { useState } from 'react';
import { View } from 'react-native';
import { PDFProgressBar } from '../../../components/Academy/PDFProgressBar';
import { CommonImageEmpty } from '../../../components/Empty/CommonImageEmpty';
import { EmptyWithoutButton } from '../../../components/Empty/EmptyWithoutButton';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { PdfView } from '../../../platform/pdfView';
import { config } from '../../../services/config';
import { EMPTY_TYPE } from '../../../services/constants/lists';
import { strings } from '../../../services/translations';
import type { CourseAttachment } from '../../../state/academy/courseDetail';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';

function Document({ address, size }: { address: string; size: number }) {
  const [hasFailed, setFailed] = useState(false);
  const [progress, setProgress] = useState(0);
  if (hasFailed) return <EmptyWithoutButton title={strings('common.error_link')} desc={strings('common.notfound')} />;
  return (
    <PdfView
      address={address}
      onProgress={(loaded) => setProgress(Number(loaded.toFixed(2)))}
      onError={() => setFailed(true)}
      renderLoading={() => <PDFProgressBar progress={progress} size={size} />}
    />
  );
}

/** The courseware of the clip that is chosen. */
export function CourseWarePDF({ pdfFile }: { pdfFile?: CourseAttachment }) {
  const dark = checkIsDark(useTheme());
  if (!pdfFile?.Uri) {
    return <CommonImageEmpty type={EMPTY_TYPE.PDFError} image={dark ? Images.empty.pdf_dark : Images.empty.pdf} />;
  }
  const address = config.staticVideoPDFUrl + pdfFile.Uri;
  return (
    <View style={styles.page}>
      <Document key={address} address={address} size={pdfFile.FileSize ?? 0} />
    </View>
  );
}

const styles = createStyles({ page: { flex: 1, backgroundColor: '$darkAndThirdColor' } });
