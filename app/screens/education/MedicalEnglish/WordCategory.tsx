/*
 * Shows the first groups of words as cards in a horizontal row, under a header that can lead to
 * the full list. The row gets a slice, while the full list is opened with the whole data, so that
 * scene needs no request for the groups shown here.
 */
import { ScrollView } from 'react-native';
import { CategoryWordCard } from '../../../components/MedicalEnglish/CategoryWordCard';
import { authDecorator } from '../../../navigations/authDecorator';
import { openScene } from '../../../navigations/navigation';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import type { MedWordCategory } from '../../../state/medicalEnglish/medWordEvents';
import { createStyles } from '../../../theme/styleSheet';
import { ContentHeader } from './ContentHeader';

/**
 * Both the length of the row and the threshold for the way to the rest: three groups bring no
 * link, four or more do.
 */
const SHOWN = 4;

interface Props {
  data: readonly MedWordCategory[];
  language: Language;
}

/** The first groups of words, and the way to all of them. */
export function WordCategory({ data, language }: Props) {
  // No hook is called in this component, so returning early cannot upset the order of hooks.
  if (!data.length) return null;
  const openAll = authDecorator(() => openScene('medWordCategory', { data, language }));
  return (
    <>
      <ContentHeader
        testID="word_categories"
        language={language}
        title={strings('medWord.word_category')}
        onPressMore={data.length >= SHOWN ? openAll : undefined}
      />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {data.slice(0, SHOWN).map((category, index) => (
          <CategoryWordCard key={category.kqvId} data={category} index={index} language={language} />
        ))}
      </ScrollView>
    </>
  );
}

const styles = createStyles({ row: { gap: 12, paddingHorizontal: 16 } });
