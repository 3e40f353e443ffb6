/*
 * Offers a search for drugs, in which a drug that the prescription already holds can be seen but
 * not picked again. `SearchList` gets the request, the key of the results and a renderer for the
 * rows. A press on a row hands the whole drug record to `onPick`; what happens with it is up to
 * the owner.
 */
import { useCallback } from 'react';
import { Text, View } from 'react-native';
import { useLanguage } from '../../context/useLanguage';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { Drug, MedicineLine } from '../../state/medicine/prescriptionRecords';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { getSpecification } from '../../utils/texts';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { SearchList } from '../Search/SearchList';

interface Props {
  /** The drugs that are chosen already. */
  tags?: MedicineLine[];
  /** Must stay the same function from one drawing to the next. */
  onPick: (drug: Drug) => void;
}

/**
 * One shared array, because a default of `[]` in the parameters would be a new one at each drawing
 * and would make `renderItem` change each time.
 */
const NONE: MedicineLine[] = [];

/** Looks for a drug among those that can be prescribed. */
export function DrugSearch({ tags = NONE, onPick }: Props) {
  const language = useLanguage();
  // The renderer changes only with the language, the handler or the chosen drugs. `tags` has to be
  // among the dependencies, or a row would keep its old look after its drug was chosen.
  const renderItem = useCallback(
    ({ item }: { item: Drug }) => {
      // The same id has two names: a line with `DrugId` 'a' blocks the found drug whose `kqvId` is
      // 'a'. Such a row is disabled, turns weak and loses its arrow.
      const isChosen = tags.some(({ DrugId }) => DrugId === item.kqvId);
      return (
        <PressableOpacity disabled={isChosen} opacity={0.5} style={styles.row} onPress={() => onPick(item)}>
          <View style={styles.texts}>
            <Text numberOfLines={2} style={[styles.name, isChosen && styles.weak]}>
              {inEitherLanguage(item.MedicineName, language)}
            </Text>
            <Text style={[styles.specification, isChosen && styles.weak]}>{getSpecification(item)}</Text>
          </View>
          {isChosen ? null : <Picture source={Images.arrow.membersButton_right} style={styles.arrow} />}
        </PressableOpacity>
      );
    },
    [language, onPick, tags],
  );
  return (
    <SearchList
      requestApi={api.getDrugs}
      resultKey="Drugs"
      placeholderText={strings('prescription.search_placeholder')}
      renderItem={renderItem}
    />
  );
}

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 16, lineHeight: 22, color: '$fontColor' },
  specification: { fontSize: 14, lineHeight: 20, fontStyle: 'italic', color: '$grayDarkFont3' },
  weak: { color: '$weakFont' },
  arrow: { width: 16, height: 16, marginLeft: 12 },
});
