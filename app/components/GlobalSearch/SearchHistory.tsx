import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { clearLocalSearch, deleteLocalSearch } from '../../state/accounts/actions';
import type { RootState } from '../../state/rootReducer';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { ShowConfirmDialog } from '../ConfirmDialog/ShowConfirmDialog';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

/** What the member searched for last, the newest first. */
export function SearchHistory({ onPressTerm }: { onPressTerm: (term: string) => void }) {
  useTheme();
  const dispatch = useDispatch();
  const terms = useSelector((state: RootState) => state.users.localSearchList);
  const clear = () =>
    ShowConfirmDialog.show({
      title: strings('contact.confirm_del'),
      message: strings('userInfo.delete_local_search_tip'),
      onRightPress: () => void dispatch(clearLocalSearch()),
    });

  if (!terms.length) return null;
  return (
    <View style={styles.block}>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={styles.title}>
          {strings('feeds.search_history')}
        </Text>
        <PressableOpacity testID="recent_search_clear_all" style={styles.clear} onPress={clear}>
          <Text style={styles.clearText}>{strings('common.clear')}</Text>
        </PressableOpacity>
      </View>
      {terms.map((term, index) => (
        <View key={term} style={styles.row}>
          <PressableOpacity
            testID={`recent_search_item_${index}`}
            style={styles.term}
            onPress={() => onPressTerm(term)}
          >
            <Text numberOfLines={1} style={styles.termText}>
              {term}
            </Text>
          </PressableOpacity>
          <PressableOpacity
            testID={`recent_search_item_clear_${index}`}
            accessibilityLabel={`${strings('common.del')} ${term}`}
            style={styles.remove}
            onPress={() => dispatch(deleteLocalSearch(index))}
          >
            <Picture source={Images.common.close} tintColor={styleVariable('$iconColor')} style={styles.removeIcon} />
          </PressableOpacity>
        </View>
      ))}
    </View>
  );
}

const styles = createStyles({
  block: { paddingLeft: 16, backgroundColor: '$backgroundThirdColor' },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 48 },
  title: { ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  clear: { justifyContent: 'center', height: 44, paddingHorizontal: 16 },
  clearText: { fontSize: 14, lineHeight: 20, color: '$grayDarkFont3' },
  row: { flexDirection: 'row', alignItems: 'center', borderTopWidth: 0.5, borderTopColor: '$borderColor2' },
  term: { flex: 1, justifyContent: 'center', height: 46 },
  termText: { fontSize: 15, lineHeight: 21, color: '$commonDarkFont2' },
  remove: { alignItems: 'center', justifyContent: 'center', width: 48, height: 46 },
  removeIcon: { width: 14, height: 14 },
});
