import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  status?: ListPageStatus | 'INSTALL';
  dataList?: readonly unknown[] | null;
  finishText?: string;
  /** Called when the member taps the line that tells of a failure. */
  onRefresh?: () => void;
  textStyle?: StyleProp<TextStyle>;
}

const texts = (finishText?: string) => ({
  INSTALL: strings('common.list_install'),
  [LIST_PAGE_STATUS.LOADING]: strings('common.list_loading'),
  [LIST_PAGE_STATUS.FAILED]: strings('common.list_failed'),
  [LIST_PAGE_STATUS.FINISH]: finishText || strings('common.list_finish'),
  [LIST_PAGE_STATUS.IDLE]: '',
});

/** The line under a paged list that tells how its loading stands. */
export function ListFooterComponent({ status, dataList, finishText, onRefresh, textStyle }: Props) {
  useTheme();
  useLanguage();
  if (!dataList?.length && status === LIST_PAGE_STATUS.FINISH) return null;
  const line = <Text style={[styles.text, textStyle]}>{status && texts(finishText)[status]}</Text>;
  if (status !== LIST_PAGE_STATUS.FAILED) return <View style={styles.row}>{line}</View>;
  return (
    <PressableOpacity style={styles.row} onPress={onRefresh}>
      {line}
    </PressableOpacity>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', justifyContent: 'center', paddingVertical: 24, paddingHorizontal: 16 },
  text: { fontSize: 13, lineHeight: 15, color: '$grayDarkFont3' },
});
