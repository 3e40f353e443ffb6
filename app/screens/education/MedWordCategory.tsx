import { View } from 'react-native';
import { EmptyWithoutButton } from '../../components/Empty/EmptyWithoutButton';
import { List } from '../../components/List/List';
import { CategoryWordCard } from '../../components/MedicalEnglish/CategoryWordCard';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import type { MedWordCategory as Category } from '../../state/medicalEnglish/medWordEvents';
import { commonStyles } from '../../theme/commonStyles';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  data?: readonly Category[];
  language?: Language;
}

/** All groups of words. */
export default function MedWordCategory({ data, language }: Props) {
  useTheme();
  const current = useLanguage();
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('medWord.word_category')} />
      <List
        data={data}
        numColumns={2}
        columnWrapperStyle={styles.row}
        contentContainerStyle={[styles.content, commonStyles.flexGrow1]}
        keyExtractor={({ kqvId }) => kqvId}
        ListEmptyComponent={<EmptyWithoutButton />}
        renderItem={({ item, index }) => <CategoryWordCard data={item} index={index} language={language ?? current} />}
      />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { gap: 16, paddingVertical: 16 },
  row: { justifyContent: 'space-between', paddingHorizontal: 16 },
});
