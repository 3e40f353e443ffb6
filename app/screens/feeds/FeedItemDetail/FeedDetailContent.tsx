import { useRef, useState } from 'react';
import { type LayoutChangeEvent, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import type { Language } from '../../../services/constants/locale';
import { OSS_IMAGE_SIZE } from '../../../services/constants/uploads';
import { translate } from '../../../state/feeds/actions';
import type { FeedItem } from '../../../state/feeds/feedItem';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { ImageSliderWithCount } from '../../../components/ImageSlider/ImageSliderWithCount';
import { CustomHyperlink } from '../../../components/Translate/CustomHyperlink';
import { Translate } from '../../../components/Translate/Translate';
import { UrlPreview } from '../../../components/UrlPreview/UrlPreview';
import { AuthorLine } from './AuthorLine';
import { FollowAuthor } from '../../../components/FeedDetail/FollowAuthor';
import { postPicture } from '../../../utils/postPicture';

interface Props {
  item: FeedItem;
  language: Language;
  followed: boolean;
  /** Missing until it is known whether the member follows the author. */
  pressFollowBtn?: () => void;
  /** Told where the translation begins. */
  setScrollHeight: (offset: number) => void;
}

/** The part of the last text line that stays in view above the translation. */
const SHOWN_ABOVE = 66;

/** A post in full: its pictures, its author, its text and its link. */
export function FeedDetailContent({ item, language, followed, pressFollowBtn, setScrollHeight }: Props) {
  useTheme();
  const dispatch = useDispatch();
  const contentTranslated = useSelector(({ feeds }: RootState) => feeds.contentTranslated);
  const [linkTitle, setLinkTitle] = useState<string>();
  const heights = useRef<Partial<Record<'pictures' | 'author' | 'text', number>>>({});
  const { FeedItemId, ContentSummary, Url, PictureFileNames = [] } = item;
  const pictures = PictureFileNames.map((name) => postPicture(item, name));

  const tellPlace = () => {
    const { pictures: above, author, text } = heights.current;
    if (above === undefined || author === undefined || text === undefined) return;
    const sum = above + author + text;
    if (sum) setScrollHeight(sum - SHOWN_ABOVE);
  };
  const measure =
    (part: 'pictures' | 'author' | 'text') =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      heights.current[part] = nativeEvent.layout.height;
      tellPlace();
    };

  return (
    <View>
      <View onLayout={measure('pictures')}>
        {pictures.length > 0 && (
          <ImageSliderWithCount
            images={pictures.map((url) => url + OSS_IMAGE_SIZE.MEDIUM)}
            onPress={({ index }) =>
              openScene('photo', { mediaList: pictures.map((url) => ({ url })), initialIndex: index })
            }
          />
        )}
      </View>
      <View style={[styles.author, pictures.length > 0 && styles.authorBelowPictures]} onLayout={measure('author')}>
        <AuthorLine item={item} language={language} />
        {!item.CanDelete && pressFollowBtn && <FollowAuthor followed={followed} onPress={pressFollowBtn} />}
      </View>
      {Boolean(ContentSummary) && (
        <>
          <View style={styles.text} onLayout={measure('text')}>
            <CustomHyperlink linkTitle={linkTitle}>
              <Text selectable style={styles.content}>
                {ContentSummary}
              </Text>
            </CustomHyperlink>
          </View>
          {/* Before the translation is there, the list may be too short to scroll to it. */}
          <View style={styles.translated} onLayout={tellPlace}>
            <Translate
              feedItemId={FeedItemId}
              contentSummary={ContentSummary}
              contentLang={item.ContentLang}
              language={language}
              contentTranslated={contentTranslated}
              translateAction={(id, LangCode) => dispatch(translate({ FeedItemId: id, LangCode }))}
              translatedStyle={styles.translation}
              customStyles={translateStyles}
            />
          </View>
        </>
      )}
      {Boolean(Url) && (
        <View style={styles.link}>
          <UrlPreview link={Url!} urlPreviewData={item.UrlPreview} setData={({ title }) => setLinkTitle(title)} />
        </View>
      )}
    </View>
  );
}

const styles = createStyles({
  author: { flexDirection: 'row', alignItems: 'center', paddingTop: 20 },
  authorBelowPictures: { paddingTop: 12 },
  text: { paddingTop: 16, paddingHorizontal: 16 },
  content: { fontSize: 16, lineHeight: 24, color: '$fontColor' },
  translated: { paddingHorizontal: 16 },
  translation: { fontSize: 16, lineHeight: 24 },
  translate: { paddingTop: 12 },
  link: { marginTop: 12, marginHorizontal: 15 },
});
const translateStyles = { translateContainer: styles.translate };
