/*
 * Lists the member's gift orders, each with its name, cost, date and status. `CommonList` is given
 * the request function, the first page's parameters and the key under which the reply holds the
 * orders, so this screen keeps no list state of its own. Each order goes through `renderItem` to a
 * memoised row that follows the current language.
 */
import { memo, useCallback } from 'react';
import { Text, View } from 'react-native';
import { CommonList } from '../../components/List/CommonList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { api } from '../../services/api';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { GiftOrder } from '../../state/point/pointTypes';
import { createStyles } from '../../theme/styleSheet';
import { formatTime } from '../../utils/datePatterns';

/**
 * Kept outside the component, as is `keyOf`, so the list receives the same object and function on
 * each render.
 */
const FIRST_PAGE = { skip: 0, pageSize: 15 };
const keyOf = ({ kqvId }: GiftOrder) => kqvId;

/**
 * `memo` skips the row while its order and language stay the same. It therefore calls `useTheme`
 * itself, as a re-render of the screen alone would not reach it.
 */
const Order = memo(function Order({ data, language }: { data: GiftOrder; language: Language }) {
  useTheme();
  const { ItemInfo, CreatedDate, StatusText } = data;
  // Colours are chosen by the English status whatever the display language, so they match in both.
  // A missing or other status keeps the grey of the base style.
  const state = StatusText?.en;
  // The cost is shown as a deduction: 200 becomes "-200", and without `ItemInfo` only the minus
  // sign remains. In the style arrays the later entry wins, so the status colours must follow the
  // base style.
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {inEitherLanguage(ItemInfo?.Name, language)}
        </Text>
        <Text style={[styles.cost, state === 'Fulfilled' && styles.paid]}>{`-${ItemInfo?.PointCost ?? ''}`}</Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.date}>{formatTime(CreatedDate, 'yyyy-MM-dd')}</Text>
        <Text
          style={[styles.state, state === 'Pending' && styles.pending, state === 'Processing' && styles.processing]}
        >
          {inEitherLanguage(StatusText, language)}
        </Text>
      </View>
    </View>
  );
});

/** The gifts that the member has ordered, and how far each is. */
export default function OrderHistory() {
  useTheme();
  const language = useLanguage();
  // A new function is made only when the language changes, which is when the rows need different
  // text.
  const renderItem = useCallback(
    ({ item }: { item: GiftOrder }) => <Order data={item} language={language} />,
    [language],
  );
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('point.redemptionHistory')} />
      <CommonList
        requestFunc={api.getMyOrders}
        requestParams={FIRST_PAGE}
        dataKey="Orders"
        keyExtractor={keyOf}
        renderItem={renderItem}
      />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  row: {
    paddingVertical: 14,
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginVertical: 2 },
  name: { flex: 1, marginRight: 16, fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  cost: { fontSize: 15, lineHeight: 21, color: '$grayDarkFont3' },
  paid: { color: '$fontColor2' },
  date: { fontSize: 12, lineHeight: 17, color: '$grayDarkFont3' },
  state: { fontSize: 12, lineHeight: 17, color: '$grayDarkFont3' },
  pending: { color: '#F7B500' },
  processing: { color: '$themeColor' },
});
