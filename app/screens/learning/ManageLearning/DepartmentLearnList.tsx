/*
 * Lays out department cards in a wrapping row and opens a department's learning page on a press,
 * passing gId along so that page stays with the same institution.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { openScene } from '../../../navigations/navigation';
import type { Language } from '../../../services/constants/locale';
import type { LookupEntry } from '../../../state/lookups/actions';
import { DepartmentCard } from './DepartmentCard';

interface Props {
  dataList: readonly LookupEntry[];
  language: Language;
  gId?: string;
}

/** The departments of an institution, two in a row. */
export function DepartmentLearnList({ dataList, language, gId }: Props) {
  // The 54 is the page's side padding of 20 twice plus the gap of 14. On a window 390 wide a card
  // gets 168, and 168 + 14 + 168 fills the 350 left between the paddings.
  const width = (useWindowDimensions().width - 54) / 2;
  return (
    <View style={styles.grid}>
      {dataList.map((department) => (
        <DepartmentCard
          key={department.kqvId}
          data={department}
          language={language}
          gId={gId}
          width={width}
          onPress={(data) => openScene('departmentLearning', { data, gId })}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 14 } });
