/*
 * Lists a patient's disease groups as the store holds them, removes one after a confirmation and
 * offers to add more up to a limit. Both changes go through `changeDiseaseGroups`, and no copy of
 * the list is kept here, so a row comes or goes only when the store changes. Adding takes place in
 * the `addDiseaseList` scene, which gets the present groups and a handler to call.
 */
import { ScrollView, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ShowConfirmDialog } from '../../components/ConfirmDialog/ShowConfirmDialog';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { changeDiseaseGroups } from '../../state/patientCare/actions';
import type { DiseaseTag } from '../../state/patientCare/patientRecords';
import { ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { Pictures } from '../../theme/morePictures';
import { createStyles } from '../../theme/styleSheet';
import { useSending } from '../../utils/useSending';
import { DiseaseRow } from './DiseaseRow';

/**
 * Limits only the button for adding: with five groups it is gone, while a longer list would still
 * be shown in full.
 */
const MOST_GROUPS = 5;

/** The disease groups of a patient, to take one away or to add one. */
export default function DiseaseGroup({ pId }: { pId: string }) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  // The fallback stands outside the selector, because a new array made inside it would look like a
  // changed result each time the selector runs.
  const groups = useSelector(({ patientCare }: RootState) => patientCare.patientDetail[pId]?.DiseaseTags) ?? [];

  const [remove] = useSending((removed: DiseaseTag) => ask(dispatch, changeDiseaseGroups({ pId, removed })));
  // The event records that the doctor asked, whether or not the removal is then confirmed.
  const askToRemove = (removed: DiseaseTag) => {
    analytics.onEvent('num_delete_disease');
    ShowConfirmDialog.show({
      title: strings('profile.confirm_del'),
      message: strings('patient.delete_group'),
      onRightPress: () => void remove(removed),
    });
  };
  const add = () => {
    // `tags` holds the groups as they are at the press, and the opened list uses them to disable
    // what the patient already has.
    openScene('addDiseaseList', {
      tags: groups,
      // Turns the outcome into the boolean that `AddDiseaseList` checks. Anything but `done`
      // becomes `false`, which keeps that scene open without its success message, so the doctor
      // can try again.
      actionHandler: async (added) => (await ask(dispatch, changeDiseaseGroups({ pId, added }))) === 'done',
    });
    analytics.onEvent('num_add_disease');
  };

  return (
    <View style={styles.screen}>
      <CommonNavBar title={strings('patient.diseases')} />
      <ScrollView>
        {groups.map((group) => (
          <DiseaseRow
            key={group.TagId}
            testID={`remove_${group.TagId}`}
            name={inEitherLanguage(group.TagName, language)}
            action={strings('common.del')}
            icon={Pictures.removeFromList}
            onPress={() => askToRemove(group)}
          />
        ))}
        {groups.length < MOST_GROUPS && (
          <PressableOpacity testID="add_disease_group" style={styles.add} onPress={add}>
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
