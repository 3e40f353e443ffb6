/*
 * Shows the tip text of an academy in a bar with a close button. Whether the bar was closed is
 * kept in the store under the id of the academy and not in the component, so closing it for one
 * academy leaves the tips of others alone. The button only dispatches; the bar goes away once the
 * selector finds the mark.
 */
import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { strings } from '../../../services/translations';
import { hideAcademyBookmarkTips } from '../../../state/customAcademy/actions';
import type { RootState } from '../../../state/rootReducer';
import { Images } from '../../../theme/images';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';

/** What an academy says about its bookmarks, until the member closes it. */
export function BookmarkTips({ text, academyId }: { text?: string; academyId?: string }) {
  useTheme();
  const dispatch = useDispatch();
  // Without an academy the fallback key is the same as the one dispatched on closing, so reading
  // and closing agree.
  const isClosed = useSelector((state: RootState) => state.storage.idInMyAcademyBookmarks[academyId ?? '']);
  // Has to stay below the hooks, which must run in the same order on each render.
  if (!text || isClosed) return null;
  return (
    <View style={styles.bar}>
      <Text numberOfLines={2} style={styles.text}>
        {text}
      </Text>
      <PressableOpacity
        testID="close_bookmark_tips"
        accessibilityLabel={strings('common.close')}
        hitSlop={13}
        onPress={() => dispatch(hideAcademyBookmarkTips(academyId ?? ''))}
      >
        <Picture source={Images.nav.close} tintColor={ThemeColors.white} style={styles.icon} />
      </PressableOpacity>
    </View>
  );
}

const styles = createStyles({
  bar: { flexDirection: 'row', alignItems: 'center', padding: 12, paddingLeft: 16, backgroundColor: '$btnTheme' },
  text: { flex: 1, marginRight: 12, fontSize: 13, lineHeight: 18, color: ThemeColors.white },
  icon: { width: 18, height: 18 },
});
