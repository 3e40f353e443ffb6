import { Text, View } from 'react-native';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { openScenes, popScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';

const LEVELS = ['departmentsList', 'subDepartmentsList', 'departmentMemberList'];

/** Back to where the departments were opened from. */
function closeDepartments() {
  const open = openScenes();
  popScene(open.length - 1 - open.findLastIndex((scene) => !LEVELS.includes(scene)));
}

/** The bar of the deeper levels: beside the way back, a cross leaves all of them at once. */
export function DeepRouteNav({ title }: { title: string }) {
  useTheme();
  return (
    <CommonNavBar
      renderMiddleNavBar={
        <View style={styles.middle}>
          <PressableOpacity
            testID="close_departments"
            accessibilityLabel={strings('common.close')}
            style={styles.close}
            onPress={closeDepartments}
          >
            <Picture source={Images.nav.close} style={styles.icon} />
          </PressableOpacity>
          <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        </View>
      }
    />
  );
}

const styles = createStyles({
  middle: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  close: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  icon: { width: 24, height: 24 },
  // As wide on the right as what stands on the left, so that the title is in the middle of the screen.
  title: { flex: 1, marginRight: 42, fontSize: 18, fontWeight: '500', textAlign: 'center', color: '$fontColor' },
});
