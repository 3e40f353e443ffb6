import { View } from 'react-native';
import { CourseList } from '../../components/Course/CourseList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';

/** All live broadcasts: coming, on and over. */
export default function BroadCastList() {
  useTheme();
  useLanguage();
  return (
    <View style={styles.screen}>
      <CommonNavBar title={strings('academy.live_broad_cast')} />
      <CourseList fetchApi={api.getBroadCastCourses} />
    </View>
  );
}

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundThirdColor' } });
