/*
 * Shows the title and introduction of a category as one scrolling page of text. Both arrive as
 * props, so nothing is loaded here, and a missing one leaves its line empty. The styles are shared
 * with the preface page.
 */
import { ScrollView, Text, View } from 'react-native';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { textPageStyles as styles } from './textPageStyles';

/** The general introduction of a category. */
export default function MedicinePandect({ title, pandect }: { title?: string; pandect?: string }) {
  useTheme();
  return (
    <View style={styles.screen}>
      <CommonNavBar title={strings('medicine.pandect')} />
      <ScrollView contentContainerStyle={styles.page}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.text}>{pandect}</Text>
      </ScrollView>
    </View>
  );
}
