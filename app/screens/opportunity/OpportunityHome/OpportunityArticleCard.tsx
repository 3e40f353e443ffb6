/*
 * Draws one article as a pressable row, with the title above a line of publisher and views on the
 * left and a square cover on the right. The item feeds everything shown: coverOf turns its file
 * name into a picture address that asks for a small crop, and the creator type picks whose name is
 * printed. One constant ties together the crop, the drawn cover and the height of the text column.
 * A press passes only the item's id on to the detail scene.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { CoverImage } from '../../../components/FeedCard/CoverImage';
import { TouchableHighlightEx } from '../../../components/Pressable/TouchableHighlightEx';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import { CREATE_TYPE_ENUM } from '../../../services/constants/share';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { FeedItem } from '../../../state/feeds/feedItem';
import { createStyles } from '../../../theme/styleSheet';
import { renderCount } from '../../../utils/counts';
import { postPicture } from '../../../utils/postPicture';

const SIZE = 80;
/**
 * With SIZE at 80 the picture is first scaled to a height of 80, then an 80 by 80 square is cut
 * from its top right corner. Cropping first would cut that square out of the full-sized picture.
 */
const CROPPED = `x-oss-process=image/resize,h_${SIZE}/crop,w_${SIZE},h_${SIZE},g_ne`;

/**
 * Without a file name the missing or empty value itself is returned, so no address made of the
 * crop query alone reaches CoverImage.
 */
const coverOf = (item: FeedItem) =>
  item.CoverImageFileName && postPicture(item, `${item.CoverImageFileName}?${CROPPED}`);

/** An article with who published it and how often it was read. */
export const OpportunityArticleCard = memo(function OpportunityArticleCard({
  item,
  language,
}: {
  item: FeedItem;
  language: Language;
}) {
  useTheme();
  // A view count of 0 goes through Boolean below, because a bare 0 in JSX would be drawn as text
  // outside a Text, which React Native refuses.
  const { FeedItemId, Title, CreatorType, Institution, Creator, NewsFeedViewCount } = item;
  const isOfInstitution = CreatorType === CREATE_TYPE_ENUM.Institution;
  return (
    <TouchableHighlightEx
      testID="opportunity_article"
      accessibilityLabel={Title}
      onPress={() => openScene('feedItemDetail', { FeedItemId })}
    >
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.title}>
            {Title}
          </Text>
          <View style={styles.line}>
            <Text numberOfLines={1} style={[styles.quiet, styles.publisher]}>
              {inEitherLanguage(isOfInstitution ? Institution?.Name : Creator?.DisplayName, language)}
            </Text>
            {Boolean(NewsFeedViewCount) && (
              <Text style={styles.quiet}>
                {renderCount(NewsFeedViewCount)} {strings('common.views')}
              </Text>
            )}
          </View>
        </View>
        <CoverImage source={coverOf(item)} width={SIZE} style={styles.cover} />
      </View>
    </TouchableHighlightEx>
  );
});

const styles = createStyles({
  row: {
    flexDirection: 'row',
    marginHorizontal: 16,
    paddingVertical: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  texts: { flex: 1, justifyContent: 'space-between', minHeight: SIZE, marginRight: 12 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$fontColor2' },
  line: { flexDirection: 'row', gap: 12 },
  publisher: { flex: 1 },
  quiet: { fontSize: 12, lineHeight: 16, color: '$grayDarkFont3' },
  cover: { height: SIZE, borderRadius: 2 },
});
