/*
 * Marks up the HTML of an article and shows it in a web view. The marking is redone only when the
 * text or the type changes.
 */
import { memo, useMemo } from 'react';
import { WEBVIEW_TYPE } from '../../../services/constants/content';
import type { FeedItem } from '../../../state/feeds/feedItem';
import { createStyles } from '../../../theme/styleSheet';
import { HtmlWebView } from '../../../components/WebView/HtmlWebView';
import { markArticle } from './articleMarks';

/** The text of an article. */
export const ArticleContent = memo(function ArticleContent({ data = {} }: { data?: Partial<FeedItem> }) {
  const { HtmlContent, ArticleType } = data;
  const html = useMemo(() => markArticle(HtmlContent, ArticleType), [HtmlContent, ArticleType]);
  // Without text no web view is mounted, so its initial height of 500 leaves no gap.
  if (!html) return null;
  return (
    <HtmlWebView type={WEBVIEW_TYPE.ARTICLE} htmlContent={html} initHeight={500} containerStyle={styles.content} />
  );
});

const styles = createStyles({ content: { marginTop: 16, marginHorizontal: 16 } });
