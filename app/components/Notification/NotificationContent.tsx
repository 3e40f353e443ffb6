import { Text, View } from 'react-native';
import type { BellAlert } from '../../state/notifications/bellAlert';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { postPicture } from '../../utils/postPicture';

/** A glimpse of the post that an alert is about. */
export function NotificationContent({ data }: { data: BellAlert }) {
  const { PreviewPictureName, PreviewTitle } = data;
  if (!PreviewPictureName && !PreviewTitle) return null;
  return (
    <View style={styles.box}>
      <Picture
        source={PreviewPictureName ? { uri: postPicture(data, PreviewPictureName) } : Images.common.link_icon_news}
        placeholder={Images.common.link_icon_news}
        contentFit="cover"
        style={styles.picture}
      />
      <Text numberOfLines={2} style={styles.title}>
        {PreviewTitle}
      </Text>
    </View>
  );
}

const styles = createStyles({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 8,
    padding: 6,
    borderRadius: 4,
    backgroundColor: '$backgroundForthColor',
  },
  picture: { width: 36, height: 36, marginRight: 8, borderRadius: 2 },
  title: { flex: 1, fontSize: 12, lineHeight: 17, color: '$grayDarkFont2' },
});
