/*
 * Lists the member's point transactions under a navigation bar. CommonList is given the request,
 * the first page's parameters and the key under which the answer holds the rows; this screen adds
 * how a row is keyed and drawn. The language is read once in the screen and handed down to the
 * rows, where it picks the wording of the note.
 */
import { memo, useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CommonList } from '../../components/List/CommonList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { api } from '../../services/api';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { PointTransaction } from '../../state/point/pointTypes';
import { createStyles } from '../../theme/styleSheet';
import { formatTime } from '../../utils/datePatterns';

/**
 * Kept outside the component, like keyOf, so that the list gets the same object at each render and
 * cannot mistake it for new parameters.
 */
const FIRST_PAGE = { skip: 0, pageSize: 15 };
const keyOf = ({ kqvId }: PointTransaction) => kqvId;

/** For what the member got points, and on what they were spent. */
export default function OrderDetailList() {
  // The result is dropped; the call makes the screen render again when the theme changes.
  useTheme();
  const language = useLanguage();
  // The function stays the same until the language changes. It then has to be a new one, or rows
  // already drawn could keep their notes in the former language.
  const renderItem = useCallback(
    ({ item }: { item: PointTransaction }) => <Transaction data={item} language={language} />,
    [language],
  );
  return (
    <View style={styles.screen}>
      <CommonNavBar title={strings('point.detail')} />
      <CommonList
        requestFunc={api.getTransactions}
        requestParams={FIRST_PAGE}
        dataKey="Transactions"
        keyExtractor={keyOf}
        renderItem={renderItem}
        ListHeaderComponent={<View style={styles.gap} />}
      />
    </View>
  );
}

interface RowProps {
  data: PointTransaction;
  language: Language;
}

/**
 * Skips rendering while data and language are the same. It is a const declared below the screen
 * that uses it, which works because it is read when a row is drawn, after the module has loaded.
 */
const Transaction = memo(function Transaction({ data, language }: RowProps) {
  useTheme();
  // The sign of Quantity decides text and colour: 5 is shown as +5 in the theme colour, -3 as -3
  // and 0 as 0, both in the plain colour.
  const { Note, CreatedDate, Quantity } = data;
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.note}>
          {inEitherLanguage(Note, language)}
        </Text>
        <Text style={styles.date}>{formatTime(CreatedDate, 'yyyy-MM-dd')}</Text>
      </View>
      <Text style={[styles.quantity, Quantity > 0 && styles.gain]}>{Quantity > 0 ? `+${Quantity}` : Quantity}</Text>
    </View>
  );
});

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  gap: { height: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 14,
    paddingHorizontal: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  texts: { flex: 1 },
  note: { fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  date: { marginTop: 4, fontSize: 12, lineHeight: 16, color: '$grayDarkFont3' },
  quantity: { marginLeft: 20, fontSize: 18, lineHeight: 24, fontWeight: '500', color: '$fontColor2' },
  gain: { color: '$themeColor' },
});
