import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { COPYRIGHT_TYPE } from '../../state/feeds/feedEnums';
import type { FeedItem } from '../../state/feeds/feedItem';
import { createStyles } from '../../theme/styleSheet';
import { HeightLightWords } from '../HeightLightWords';
import { type Marking, wordsToMark } from './cardProps';
import { CoverImage } from './CoverImage';

interface Props extends Marking {
  item: Partial<FeedItem>;
  coverImageWidth?: number;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  isHighLighter?: boolean;
}

/** An article's title beside its cover. */
export function CommonArticleCard({
  item,
  coverImageWidth,
  containerStyle,
  titleStyle,
  isHighLighter,
  ...marking
}: Props) {
  useTheme();
  const title = [styles.title, titleStyle];
  return (
    <View style={[styles.row, containerStyle]}>
      {isHighLighter ? (
        <HeightLightWords
          searchWords={wordsToMark(marking)}
          textToHighlight={item.Title}
          numberOfLines={3}
          style={title}
        />
      ) : (
        <Text numberOfLines={3} style={title}>
          {item.Title}
        </Text>
      )}
      <CoverImage item={item} width={coverImageWidth} isOriginal={item.ArticleType === COPYRIGHT_TYPE.Original} />
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row' },
  title: { flex: 1, marginRight: 12, fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$fontColor2' },
});
