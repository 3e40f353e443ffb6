/*
 * Sets a titled bar above DepartmentMemberSearchList and passes it neither departmentId nor
 * subDepartmentId, which is how that list is told to show the member's own department; loading,
 * searching and paging all happen in there.
 */
import { View } from 'react-native';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { DepartmentMemberSearchList } from './DepartmentMemberSearchList';

/** The people of the member's own department. */
export default function MyDepartment() {
  useTheme();
  useLanguage();
  return (
    <View style={styles.screen}>
      <CommonNavBar title={strings('colleagues.myDepartment')} />
      <DepartmentMemberSearchList />
    </View>
  );
}

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundColor' } });
