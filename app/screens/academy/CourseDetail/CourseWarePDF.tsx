/*
 * Shows the PDF that belongs to one clip, or an empty picture suited to the theme when there is
 * none.
 */
import { View } from 'react-native';
import { PdfDocument } from '../../../components/Academy/PdfDocument';
import { CommonImageEmpty } from '../../../components/Empty/CommonImageEmpty';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { config } from '../../../services/config';
import { EMPTY_TYPE } from '../../../services/constants/lists';
import type { CourseAttachment } from '../../../state/academy/courseDetail';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';

/** The courseware of the clip that is chosen. */
export function CourseWarePDF({ pdfFile }: { pdfFile?: CourseAttachment }) {
  const dark = checkIsDark(useTheme());
  // A clip without an attachment and an attachment without a Uri end up here alike, so the address
  // below always has a file part.
  if (!pdfFile?.Uri) {
    return <CommonImageEmpty type={EMPTY_TYPE.PDFError} image={dark ? Images.empty.pdf_dark : Images.empty.pdf} />;
  }
  // The address is also the key: choosing a clip with another file mounts a new PdfDocument, and
  // no state of the previous document carries over. An unknown file size is passed as 0.
  const address = config.staticVideoPDFUrl + pdfFile.Uri;
  return (
    <View style={styles.page}>
      <PdfDocument key={address} address={address} size={pdfFile.FileSize ?? 0} />
    </View>
  );
}

const styles = createStyles({ page: { flex: 1, backgroundColor: '$darkAndThirdColor' } });
