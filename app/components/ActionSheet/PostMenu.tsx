import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import type { GroupDetail } from '../../state/group/groupDetail';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureSource } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { ActionSheet } from './ActionSheet';

const HEIGHT = 138;

/** In whose name the member posts: an institution's, or the member's own when there is none. */
interface PostTarget {
  groupDetail?: GroupDetail;
}

interface EntryProps {
  label: string;
  picture: PictureSource;
  onPress: () => void;
  testID: string;
}

function Entry({ label, picture, onPress, testID }: EntryProps) {
  useTheme();
  return (
    <PressableOpacity testID={testID} style={styles.entry} onPress={onPress}>
      <Picture source={picture} style={styles.picture} />
      <Text style={styles.label}>{label}</Text>
    </PressableOpacity>
  );
}

const entriesFor = ({ groupDetail }: PostTarget) => (
  <View style={styles.row}>
    <Entry
      testID="post_menu_activity"
      label={strings('feeds.dynamic')}
      picture={Images.notification.message_icon_news}
      onPress={() => {
        analytics.onEvent('num_tap_feed_post');
        ActionSheet.hideWithCallback(() => openScene('addFeed', { groupDetail }));
      }}
    />
    <Entry
      testID="post_menu_opportunity"
      label={strings('feeds.top_opportunity')}
      picture={Images.notification.message_icon_opportunity}
      onPress={() => ActionSheet.hideWithCallback(() => openScene('createOpportunity', { groupDetail }))}
    />
  </View>
);

/** Lets members who may do both choose between a post and an opportunity. */
export const PostMenu = {
  onOpen: (target: PostTarget = {}) =>
    ActionSheet.show({
      renderItems: () => entriesFor(target),
      realItemsPartHeight: HEIGHT,
      cancelVerticalSpace: 0,
    }),
};

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT,
    borderBottomWidth: 0.5,
    borderBottomColor: '$actionSheetBorder',
    backgroundColor: '$actionSheetBack',
  },
  entry: { flex: 1, alignItems: 'center', justifyContent: 'center', height: HEIGHT },
  picture: { width: 56, height: 56 },
  label: { marginTop: 10, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
});
