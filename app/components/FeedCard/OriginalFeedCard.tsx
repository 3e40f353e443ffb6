import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { FEED_IMAGE_GROUP_TYPE } from '../../state/feeds/feedEnums';
import type { FeedItem } from '../../state/feeds/feedItem';
import { createStyles } from '../../theme/styleSheet';
import { BasicCard } from './BasicCard';
import { openOriginal } from './itemActions';
import { OriginalFeedUser } from './OriginalFeedUser';

/** The post that was passed on, inside the card of the one who did. */
export function OriginalFeedCard({ data, language }: { data: FeedItem; language: Language }) {
  useTheme();
  return (
    <View style={styles.box}>
      <OriginalFeedUser data={data} language={language} />
      <BasicCard
        data={data}
        language={language}
        imageGroupType={FEED_IMAGE_GROUP_TYPE.Share}
        contentTextStyle={styles.text}
        pressContent={() => openOriginal(data)}
        style={styles.body}
      />
    </View>
  );
}

const styles = createStyles({
  box: { padding: 12 },
  text: { fontSize: 15, lineHeight: 21, color: '$commonDarkFont2' },
  body: { marginTop: 8 },
});
