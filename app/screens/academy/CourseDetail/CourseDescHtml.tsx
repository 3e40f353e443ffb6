import { View } from 'react-native';
import { HtmlWebView } from '../../../components/WebView/HtmlWebView';
import { WEBVIEW_TYPE } from '../../../services/constants/content';
import { createStyles } from '../../../theme/styleSheet';

const HEIGHT_AT_FIRST = 200;

/** What a course is about, as it was written for it. */
export function CourseDescHtml({ htmlContent }: { htmlContent?: string }) {
  if (!htmlContent) return null;
  return (
    <View style={styles.text}>
      <HtmlWebView type={WEBVIEW_TYPE.COURSE_INTRODUCTION} htmlContent={htmlContent} initHeight={HEIGHT_AT_FIRST} />
    </View>
  );
}

const styles = createStyles({ text: { paddingHorizontal: 16, backgroundColor: '$backgroundThirdColor' } });
