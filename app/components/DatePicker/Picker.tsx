import { Picker as Wheel } from '@react-native-picker/picker';
import { useState } from 'react';
import { Platform, Text, useWindowDimensions, View } from 'react-native';
import { type Themed, withConsumerComponent } from '../../context/ThemeManager';
import { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { themeValues } from '../../theme/themeValues';
import { MaskedModal } from '../Modal/MaskedModal';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { chooseYear, monthsIn, parseYearMonth, thisMonth, yearsBetween } from './yearMonth';

interface Props {
  visible: boolean;
  /** A year and month such as "2024-03", or the text `common.present` for an open end. Read when the picker is created. */
  date?: string | null;
  /** The earliest choice, in the same form. */
  minDate?: string | null;
  /** Offers the open end after the years. */
  showPresent?: boolean;
  startYear?: number;
  language?: Language;
  /** Gets the choice. The caller closes the picker. */
  onConfig: (date: string) => void;
  onCancel: () => void;
  onRequestClose: () => void;
}

const WIDEST_PHONE = 430;
const inBrowser = Platform.OS === 'web';

/** Asks for a year and a month. */
export const Picker = withConsumerComponent(function Picker({
  visible,
  date,
  minDate,
  showPresent = true,
  startYear = 1970,
  language = Language.EN,
  onConfig,
  onCancel,
  onRequestClose,
  theme,
}: Props & Themed) {
  const { width } = useWindowDimensions();
  const today = thisMonth();
  const [present] = useState(() => strings('common.present'));
  const [chosen, setChosen] = useState(
    () => parseYearMonth(date) ?? { year: showPresent ? present : today.year, month: today.month },
  );
  const earliest = parseYearMonth(minDate);
  const isOpenEnd = chosen.year === present;
  const years = minDate === present ? [] : yearsBetween(earliest ? Number(earliest.year) : startYear, today);
  const months = isOpenEnd || minDate === present ? [] : monthsIn(chosen.year, today, earliest);

  const wheel = (
    label: string,
    selected: string,
    items: { label: string; value: string }[],
    onSelect: (value: string) => void,
  ) => (
    <Wheel
      mode="dialog"
      prompt=""
      accessibilityLabel={label}
      selectedValue={selected}
      style={[styles.wheel, inBrowser && styles.select]}
      enabled={items.length > 0}
      itemStyle={styles.item}
      dropdownIconColor={themeValues[theme].$fontColor}
      onValueChange={onSelect}
    >
      {items.map((item) => (
        <Wheel.Item
          key={item.value}
          {...item}
          color={Platform.OS === 'android' ? undefined : themeValues[theme].$fontColor}
        />
      ))}
    </Wheel>
  );
  const title = isOpenEnd ? present : `${chosen.year}.${chosen.month}`;
  const unit = (chinese: string) => (language === Language.EN ? '' : chinese);

  return (
    <MaskedModal visible={visible} label={title} style={styles.mask} onPressMask={onRequestClose}>
      <View style={[styles.card, { width: Math.min(width, WIDEST_PHONE) - 30 }]}>
        <View style={styles.titleArea}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
        </View>
        <View style={styles.wheels}>
          {wheel(
            strings('common.year'),
            chosen.year,
            [
              ...years.map((year) => ({ label: `${year}${unit('年')}`, value: year })),
              ...(showPresent ? [{ label: present, value: present }] : []),
            ],
            (year) => setChosen(chooseYear(year, chosen, today)),
          )}
          {wheel(
            strings('common.month'),
            chosen.month,
            months.map((month) => ({ label: `${Number(month)}${unit('月')}`, value: month })),
            (month) => setChosen({ ...chosen, month }),
          )}
        </View>
        <View style={styles.buttons}>
          <PressableOpacity style={[styles.button, styles.left]} onPress={onCancel}>
            <Text style={styles.cancel}>{strings('common.cancel')}</Text>
          </PressableOpacity>
          <PressableOpacity
            style={styles.button}
            onPress={() => onConfig(isOpenEnd ? present : `${chosen.year}-${chosen.month}`)}
          >
            <Text style={styles.confirm}>{strings('common.confirm')}</Text>
          </PressableOpacity>
        </View>
      </View>
    </MaskedModal>
  );
});

const styles = createStyles({
  mask: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  card: { height: 300, borderRadius: 10, overflow: 'hidden', backgroundColor: '$backgroundThirdColor' },
  titleArea: { padding: 20, borderBottomWidth: 1, borderBottomColor: '$borderColor' },
  title: { fontSize: 20, color: '$fontColor' },
  wheels: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  wheel: { width: 140, minHeight: 44, color: '$fontColor', backgroundColor: '$backgroundThirdColor' },
  select: { paddingHorizontal: 12, borderColor: '$borderColor2', borderRadius: 4, fontSize: 16 },
  item: { height: 170, fontSize: 18 },
  buttons: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: '$borderColor2' },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 60 },
  left: { borderRightWidth: 1, borderRightColor: '$borderColor2' },
  cancel: { fontSize: 16, textAlign: 'center', color: '$fontColor' },
  confirm: { fontSize: 16, textAlign: 'center', color: '$themeDarkFont' },
});
