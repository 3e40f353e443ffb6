/*
 * Shows a title bar above one translated text, which scrolls when it is long and can be selected
 * for copying. It takes no props, loads nothing and keeps no state of its own.
 */
import { ScrollView, Text, View } from 'react-native';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';

/** Where the rankings of institutions come from. */
export default function HospitalDataSource() {
  useTheme();
  // The result goes unused, as `strings` is called here without a language.
  useLanguage();
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('opportunity.data_source')} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text selectable style={styles.text}>
          {strings('opportunity.source')}
        </Text>
      </ScrollView>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  content: { padding: 16, paddingBottom: 48 },
  text: { fontSize: 14, lineHeight: 22, color: '$commonDarkFont2' },
});
