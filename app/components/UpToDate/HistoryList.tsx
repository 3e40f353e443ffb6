import { memo } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { List } from '../List/List';
import { Picture, type PictureProps, type PictureSource } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface HeaderProps {
  title?: string;
  clearText?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  clearStyle?: StyleProp<TextStyle>;
}

export function HistoryHeader({ title, clearText, onPress, style, titleStyle, clearStyle }: HeaderProps) {
  useTheme();
  useLanguage();
  return (
    <View style={[styles.header, style]}>
      <Text accessibilityRole="header" style={[styles.title, titleStyle]}>
        {title ?? strings('feeds.search_history')}
      </Text>
      <PressableOpacity testID="history_clear" style={styles.clear} onPress={onPress}>
        <Text style={[styles.clearText, clearStyle]}>{clearText ?? strings('common.clear')}</Text>
      </PressableOpacity>
    </View>
  );
}

interface ItemProps {
  item: string;
  onPress: (term: string) => void;
  delHistory: (term: string) => void;
  style?: StyleProp<ViewStyle>;
  touchStyle?: StyleProp<ViewStyle>;
  nameStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  imageSource?: PictureSource;
  imageStyle?: PictureProps['style'];
}

export const HistoryItem = memo(function HistoryItem({
  item,
  onPress,
  delHistory,
  style,
  touchStyle,
  nameStyle,
  textStyle,
  imageSource = Images.nav.close,
  imageStyle,
}: ItemProps) {
  useTheme();
  useLanguage();
  return (
    <View style={[styles.row, style]}>
      <PressableOpacity style={[styles.name, nameStyle]} onPress={() => onPress(item)}>
        <Text numberOfLines={1} style={[styles.text, textStyle]}>
          {item}
        </Text>
      </PressableOpacity>
      <PressableOpacity
        accessibilityLabel={`${strings('common.del')} ${item}`}
        style={[styles.delete, touchStyle]}
        onPress={() => delHistory(item)}
      >
        <Picture source={imageSource} style={[styles.cross, imageStyle]} />
      </PressableOpacity>
    </View>
  );
});

interface ListProps {
  history: readonly string[];
  search: (term: string) => void;
  deleteHistory: (which: { ALL?: boolean; SearchTerm?: string }) => void;
}

/** What the member has searched for, to search for again. */
export function HistoryList({ history, search, deleteHistory }: ListProps) {
  if (!history.length) return null;
  return (
    <>
      <HistoryHeader onPress={() => deleteHistory({ ALL: true })} />
      <List
        data={history}
        keyExtractor={(_, index) => String(index)}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="always"
        renderItem={({ item }) => (
          <HistoryItem item={item} onPress={search} delHistory={(SearchTerm) => deleteHistory({ SearchTerm })} />
        )}
      />
    </>
  );
}

const styles = createStyles({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 16 },
  title: { paddingLeft: 16, fontSize: 16, ...FontStyles.style.bold, color: '$fontColor2' },
  clear: { justifyContent: 'center', height: 44, paddingHorizontal: 16 },
  clearText: { fontSize: 14, color: '$grayDarkFont3' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    marginLeft: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  name: { flex: 1, justifyContent: 'center', height: '100%' },
  text: { fontSize: 15, color: '$fontColor2' },
  delete: { alignItems: 'center', justifyContent: 'center', width: 48, height: '100%' },
  cross: { width: 16, height: 16 },
});
