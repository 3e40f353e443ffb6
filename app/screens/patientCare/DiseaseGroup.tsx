import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { ShowConfirmDialog } from '../../components/ConfirmDialog/ShowConfirmDialog';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { Picture } from '../../components/Picture/Picture';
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
        {groups.map(({ TagId, TagName }) => {
          const name = inEitherLanguage(TagName, language);
          return (
            <View key={TagId} style={styles.row}>
              <Text numberOfLines={2} style={styles.name}>
                {name}
              </Text>
              <PressableOpacity
                testID={`remove_${TagId}`}
                accessibilityLabel={`${strings('common.del')} ${name}`}
                style={styles.button}
                onPress={() => askToRemove(TagId)}
              >
                <Picture source={Pictures.removeFromList} style={styles.icon} />
              </PressableOpacity>
            </View>
          );
        })}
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
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 52,
    marginTop: 8,
    backgroundColor: '$backgroundThirdColor',
  },
  addText: { fontSize: 16, lineHeight: 22, color: '$btnTheme' },
});
