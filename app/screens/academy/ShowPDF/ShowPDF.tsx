/*
 * Chooses between the PDF viewer and a notice that the file cannot be displayed. Only with
 * additionButton does the extension count: it is compared in capitals, so Pdf passes, while docx
 * or a missing one leads to the notice. The default url encodes the file name and appends it to
 * the guideline folder, so pdf has to come before url among the parameters; a url that is passed
 * in is used as it is.
 */
import { View } from 'react-native';
import { PdfDocument } from '../../../components/Academy/PdfDocument';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { useTheme } from '../../../context/ThemeManager';
import { config } from '../../../services/config';
import { strings } from '../../../services/translations';
import type { ShowPDFParams } from '../../../state/academy/sceneParams';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { FileActionBar } from './FileActionBar';
import { NonPDFView } from './NonPDFView';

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
  return (
    <View style={styles.screen}>
      <CommonNavBar title={title} imageSource={Images.nav.close} leftLabel={strings('common.close')} />
      {additionButton && fileExt.toUpperCase() !== 'PDF' ? (
        <NonPDFView />
      ) : (
        <PdfDocument address={url} isPrivate={additionButton} size={size}>
          {additionButton && <FileActionBar folderId={folderId} fileExt={fileExt} fileName={pdf} />}
        </PdfDocument>
      )}
    </View>
  );
}

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundThirdColor' } });
