import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { ShowConfirmDialog } from '../../components/ConfirmDialog/ShowConfirmDialog';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import type { DiseaseGroupParams } from '../../state/patientCare/sceneParams';
import { Pictures } from '../../theme/morePictures';
import { createStyles } from '../../theme/styleSheet';
import { inEitherLanguage } from '../../utils/dataFetch';
import { useSending } from '../../utils/useSending';
import { DiseaseRow } from './DiseaseRow';

const MOST_GROUPS = 5;

/** The disease groups of a patient, to take one away or to add one. */
export default function DiseaseGroup({ tags, actionHandler }: DiseaseGroupParams) {
  useTheme();
  const language = useLanguage();
  const [groups, setGroups] = useState(tags ?? []);

  const [remove, isRemoving] = useSending(async (id: string) => {
    const others = groups.filter(({ TagId }) => TagId !== id);
    if ((await actionHandler(others)) !== false) setGroups(others);
  });
  const askToRemove = (id: string) => {
    analytics.onEvent('num_delete_disease');
    ShowConfirmDialog.show({
      title: strings('profile.confirm_del'),
      message: strings('patient.delete_group'),
      onRightPress: () => void remove(id),
    });
  };
  const add = () => {
    openScene('addDiseaseList', { tags: groups, actionHandler });
    analytics.onEvent('num_add_disease');
  };

  return (
    <View style={styles.screen}>
      <CommonNavBar title={strings('patient.diseases')} />
      <ScrollView>
        {groups.map(({ TagId, TagName }) => (
          <DiseaseRow
            key={TagId}
            testID={`remove_${TagId}`}
            name={inEitherLanguage(TagName, language)}
            action={strings('common.del')}
            icon={Pictures.removeFromList}
            onPress={() => askToRemove(TagId)}
          />
        ))}
        {groups.length < MOST_GROUPS && (
          <PressableOpacity testID="add_disease_group" disabled={isRemoving} style={styles.add} onPress={add}>
            <Text style={styles.addText}>+ {strings('patient.add_diseases')}</Text>
          </PressableOpacity>
        )}
      </ScrollView>
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 52,
    marginTop: 8,
    backgroundColor: '$backgroundThirdColor',
  },
  addText: { fontSize: 16, lineHeight: 22, color: '$btnTheme' },
});
