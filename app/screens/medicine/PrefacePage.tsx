/*
 * Shows the preface of the library as indented paragraphs, followed by a signature aligned to the
 * right. The paragraphs come from a constant, while the heading and signature are looked up as
 * translations.
 */
import { ScrollView, Text, View } from 'react-native';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { PREFACE_DESCS } from '../../state/medicine/preface';
import { textPageStyles as styles } from './textPageStyles';

/** Two blanks, each as wide as a Chinese character. */
const INDENT = '\u2003\u2003';

/** The preface of the medicine library. */
export default function PrefacePage() {
  useTheme();
  useLanguage();
  // The index can serve as key because the paragraphs are a fixed list that is not reordered or
  // filtered here. The line break sits inside one Text, so creator and date form a single block.
  return (
    <View style={styles.screen}>
      <CommonNavBar title={strings('medicine.preface')} />
      <ScrollView contentContainerStyle={styles.page}>
        {PREFACE_DESCS.map((paragraph, index) => (
          <Text key={index} style={[styles.text, styles.paragraph]}>
            {INDENT + paragraph}
          </Text>
        ))}
        <Text style={[styles.text, styles.signature]}>
          {strings('medicine.prefaceCreator')}
          {'\n'}
          {strings('medicine.prefaceDate')}
        </Text>
      </ScrollView>
    </View>
  );
}
