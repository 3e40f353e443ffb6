/*
 * Shows five translated paragraphs on how learning is counted, one below the other on a scrolled
 * page.
 */
import { ScrollView, Text, View } from 'react-native';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';

/** How learning is counted. */
export default function LearnDesc() {
  // Neither hook's result is used; they make the page follow the theme and the language.
  useTheme();
  useLanguage();
  // Read during rendering so that a new language takes effect. Each text is also its own key, so
  // no two paragraphs may be the same.
  const paragraphs = [
    strings('study.study_explain1'),
    strings('study.study_explain2'),
    strings('study.study_explain3'),
    strings('study.study_explain4'),
    strings('study.study_explain5'),
  ];
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('study.study_desc')} />
      <ScrollView contentContainerStyle={styles.content}>
        {paragraphs.map((text) => (
          <Text key={text} style={styles.text}>
            {text}
          </Text>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  content: { gap: 24, padding: 20 },
  text: { fontSize: 15, lineHeight: 24, color: '$fontColor2' },
});
