import { Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { showRootToast } from '../../utils/rootToast';
import { MonthField } from './MonthField';
import { isInOrder, type Months } from './months';

interface Props {
  title: string;
  months: Months;
  onChange: (changed: Partial<Months>) => void;
}

/** From which month to which one something lasted, or still lasts. */
export function PeriodFields({ title, months, onChange }: Props) {
  useTheme();
  const change = (changed: Partial<Months>, refusal: string) => {
    if (isInOrder({ ...months, ...changed })) return onChange(changed);
    showRootToast(refusal);
    return false;
  };
  return (
    <>
      <Text style={styles.title}>{title}</Text>
      <MonthField
        label={strings('common.start_date')}
        month={months.start}
        onChange={(start) => change({ start }, strings('userInfo.start_date_error'))}
      />
      <MonthField
        canBePresent
        label={strings('common.end_date')}
        month={months.end}
        first={months.start}
        onChange={(end) => change({ end }, strings('userInfo.end_date_error'))}
      />
    </>
  );
}

const styles = createStyles({
  title: { marginTop: 24, fontSize: 14, lineHeight: 20, fontWeight: '500', color: '$fontColor2' },
});
