import { View } from 'react-native';
import { FileActionBar } from '../../../app/screens/academy/ShowPDF/FileActionBar';
import { NonPDFView } from '../../../app/screens/academy/ShowPDF/NonPDFView';
import { PDFProgressBar } from '../../../app/components/Academy/PDFProgressBar';
import { Shown } from '../Shown';

export default function Documents() {
  return (
    <>
      <Shown as="loading: not begun, half, of unknown size">
        <View style={{ gap: 20 }}>
          <PDFProgressBar progress={0} size={1048576} />
          <PDFProgressBar progress={0.5} size={1048576} />
          <PDFProgressBar progress={0} size={0} />
        </View>
      </Shown>
      <Shown as="the bar of a private file">
        <FileActionBar folderId="1" fileExt="pdf" fileName="report.pdf" />
      </Shown>
      <Shown as="a file that cannot be shown">
        <View style={{ height: 400 }}>
          <NonPDFView />
        </View>
      </Shown>
    </>
  );
}
