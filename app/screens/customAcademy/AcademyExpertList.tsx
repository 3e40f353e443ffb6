/*
 * Fetches the experts of one academy through CommonList and draws them as two columns of
 * AcademyExpertCard. The academy's id and the search text reach api.getAcademyExperts as aId and
 * st. Both are optional, so the same list serves with and without a search.
 */
import { useWindowDimensions, View } from 'react-native';
import { CommonList } from '../../components/List/CommonList';
import { useLanguage } from '../../context/useLanguage';
import { api } from '../../services/api';
import type { AcademyExpert } from '../../state/customAcademy/academyRecord';
import { createStyles } from '../../theme/styleSheet';
import { AcademyExpertCard } from './cards/AcademyExpertCard';

interface AcademyExpertListProps {
  aId?: string;
  searchTerm?: string;
}

const keyOf = ({ kqvId }: AcademyExpert) => kqvId;

/** The committee of an academy, two by two. */
export function AcademyExpertList({ aId, searchTerm }: AcademyExpertListProps) {
  const language = useLanguage();
  const { width } = useWindowDimensions();
  // Replaces the card's own width, because it comes last in the style. At 375 wide a card gets
  // 163.5 in a cell of 187.5; left paddings of 16 and 8 then leave 16 at both edges and between
  // the cards.
  const card = { width: (width - 48) / 2 };
  return (
    <CommonList<AcademyExpert>
      testID="expert_list"
      numColumns={2}
      requestFunc={api.getAcademyExperts}
      requestParams={{ aId, st: searchTerm }}
      keyExtractor={keyOf}
      style={styles.list}
      renderItem={({ item, index }) => (
        <View style={[styles.cell, { width: width / 2 }, index % 2 > 0 && styles.right]}>
          <AcademyExpertCard
            item={item}
            index={index}
            language={language}
            testID="expert_card"
            style={[styles.card, card]}
          />
        </View>
      )}
    />
  );
}

const styles = createStyles({
  list: { paddingTop: 10, backgroundColor: '$backgroundColor' },
  cell: { marginTop: 20, paddingLeft: 16 },
  card: { marginRight: 0, marginBottom: 0 },
  right: { paddingLeft: 8 },
});
