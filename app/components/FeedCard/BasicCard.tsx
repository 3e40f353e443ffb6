import { memo, useState } from 'react';
import { Pressable, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useGuardedPress } from '../../hoc/withPreventDoubleTap';
import type { Language } from '../../services/constants/locale';
import type { FeedImageGroupType } from '../../state/feeds/feedEnums';
import type { FeedItem } from '../../state/feeds/feedItem';
import { createStyles } from '../../theme/styleSheet';
import { holdsControls } from '../Pressable/holdsControls';
import { UrlPreview } from '../UrlPreview/UrlPreview';
import type { Marking, UpdateCount } from './cardProps';
import { ContentSummaryCard } from './ContentSummaryCard';
import { FeedImageGroup } from './FeedImageGroup';
import { openItem, openOriginal } from './itemActions';

interface Props extends Marking {
  data: FeedItem;
  language: Language;
  index?: number;
  contentTextStyle?: StyleProp<TextStyle>;
  imageGroupType?: FeedImageGroupType;
  /** In place of opening the item. */
  pressContent?: () => void;
  updateCount?: UpdateCount;
  style?: StyleProp<ViewStyle>;
}

/** What a post says and shows: its text, then its pictures or its link. */
export const BasicCard = memo(function BasicCard({ data, language, index, updateCount, ...props }: Props) {
  const { PictureFileNames, Url, UrlPreview: preview } = data;
  const [fetched, setFetched] = useState<{ url: string; title?: string }>();
  const open = props.pressContent ?? (() => openItem(data, { updateCount }));
  const press = useGuardedPress(open);
  return (
    <Pressable {...holdsControls} style={[styles.body, props.style]} onPress={() => press()}>
      <ContentSummaryCard
        ContentSummary={data.ContentSummary}
        ContentLang={data.ContentLang}
        language={language}
        index={index}
        linkTitle={preview?.title ?? (fetched?.url === Url ? fetched?.title : undefined)}
        searchValue={props.searchValue}
        highlightWords={props.highlightWords}
        contentTextStyle={props.contentTextStyle}
        onPressTranslate={() => (data.OriginalId ? openOriginal : openItem)(data, { scrollToTranslate: true })}
      />
      {PictureFileNames?.length ? (
        <FeedImageGroup item={data} imageGroupType={props.imageGroupType} onPressMore={open} />
      ) : Url ? (
        <UrlPreview
          link={Url}
          urlPreviewData={preview}
          setData={preview ? undefined : ({ title }) => setFetched({ url: Url, title })}
        />
      ) : null}
    </Pressable>
  );
});

const styles = createStyles({ body: { gap: 10 } });
