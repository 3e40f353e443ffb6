import { useCallback, useRef } from 'react';
import { Text, View } from 'react-native';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { SearchList } from '../../components/Search/SearchList';
import { useLanguage } from '../../context/useLanguage';
import { useScene } from '../../navigations/useScene';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import type { DiseaseTag } from '../../state/patientCare/patientRecords';
import type { AddDiseaseListParams } from '../../state/patientCare/sceneParams';
import { common } from '../../theme/images/frame';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { inEitherLanguage } from '../../utils/dataFetch';
import { showError, showRootToast } from '../../utils/rootToast';

const NONE: DiseaseTag[] = [];
const resultsOf = { type: 'Icd' };
const codedResultsOf = { type: 'Icd', enableDiagnosisCode: true };

/** Looks for a disease and adds it to those of a patient, or to the diagnoses of a prescription. */
export default function AddDiseaseList({
  tags = NONE,
  actionHandler,
  fromPrescription = false,
  enableDiagnosisCode = false,
  placeholderText = strings('patient.search_disease'),
}: AddDiseaseListParams) {
  const language = useLanguage();
  const scene = useScene();
  /** One visit adds one disease. */
  const isAdding = useRef(false);

  const add = useCallback(
    async (disease: DiseaseTag) => {
      if (isAdding.current) return;
      isAdding.current = true;
      try {
        const isSaved = await actionHandler([...tags, disease]);
        if (fromPrescription) {
          scene.close();
        } else if (isSaved !== false) {
          showRootToast(strings('patient.save_success'));
          scene.returnTo('patientDetail');
        } else {
          isAdding.current = false;
        }
      } catch (error) {
        isAdding.current = false;
        showError(error);
      }
    },
    [actionHandler, fromPrescription, scene, tags],
  );

  const renderItem = useCallback(
    ({ item }: { item: DiseaseTag }) => {
      const isAdded = tags.some(({ TagId }) => TagId === item.TagId);
      return (
        <View style={styles.row}>
          <Text numberOfLines={2} style={styles.name}>
            {inEitherLanguage(item.TagName, language)}
          </Text>
          <PressableOpacity
            testID={`add_${item.TagId}`}
            accessibilityLabel={`${strings('common.add')} ${inEitherLanguage(item.TagName, language)}`}
            disabled={isAdded}
            style={styles.button}
            onPress={() => void add(item)}
          >
            <Picture
              source={common.add_more}
              tintColor={isAdded ? styleVariable('$disabledFontDarkFont4') : undefined}
              style={styles.icon}
            />
          </PressableOpacity>
        </View>
      );
    },
    [add, language, tags],
  );

  return (
    <SearchList
      requestApi={api.search}
      params={enableDiagnosisCode ? codedResultsOf : resultsOf}
      resultKey="Tags"
      placeholderText={placeholderText}
      renderItem={renderItem}
    />
  );
}

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingLeft: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  name: { flex: 1, marginVertical: 8, fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  button: { width: 56, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 22, height: 22 },
});
