/*
 * Shows the weekly hours and lets the doctor change them. Until the practice is known a loading
 * page stands in; then its schedule becomes a list of starting hours for each day. A card hands
 * back the new list of its day, which goes into the kept form. Saving asks for confirmation, puts
 * the form over a newly fetched practice, sends the resulting schedule and ends editing once that
 * is done.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { BottomButton } from '../../components/button/BottomButton';
import { ShowConfirmDialog } from '../../components/ConfirmDialog/ShowConfirmDialog';
import { useAskedLeave } from '../../components/Form/useAskedLeave';
import { useKeptForm } from '../../components/Form/useKeptForm';
import { LoadedPage } from '../../components/LoadedPage/LoadedPage';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { NavBarText } from '../../components/NavBar/NavBarText';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { updateMyPracticeInfo } from '../../state/chronicPain/actions';
import type { PracticeInfo } from '../../state/chronicPain/practiceInfo';
import { WEEK_DAY_MAP } from '../../state/patientCare/consultationConstants';
import { ask } from '../../state/requests';
import { createStyles } from '../../theme/styleSheet';
import { useSending } from '../../utils/useSending';
import { usePractice } from './usePractice';
import { WorkDayCard } from './WorkDayCard';
import { hoursOf, hoursTitle, scheduleOf } from './workHours';

/** When patients can reach the doctor by phone. */
export default function WorkTimeSetting() {
  const request = usePractice();
  // Data is looked at before the loading state, so a reload in the background does not replace the
  // form with the loading page.
  if (request.data) return <Hours practice={request.data} />;
  return <LoadedPage title={hoursTitle()} request={request} renderPage={() => null} />;
}

function Hours({ practice: { kqvId: PracticeInfoId, ScheduleTimes } }: { practice: PracticeInfo }) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  // `hoursOf` gives every day of `WEEK_DAY_MAP` a list, an empty one if nothing is saved, so the
  // cards can read `values[day]` without a check.
  const { values, change, over, hasChanged, forget } = useKeptForm('practice.workHours', hoursOf(ScheduleTimes));
  // Without saved hours there is nothing to show, so editing starts at once. The initial value is
  // read on mounting, which is why `Hours` is mounted only with a loaded practice.
  const [wantsToEdit, setWantsToEdit] = useState(!ScheduleTimes?.length);
  // Changes that are still held keep the editor open, even if the page has just been mounted and
  // nobody pressed the button.
  const isEditing = wantsToEdit || hasChanged;

  const [save, isSaving] = useSending(async () => {
    // The update carries the whole week, not just the changed days. It therefore starts from the
    // practice as it is now, because days taken from an older copy would be written back too.
    const hours = await over(api.getPracticeInfo(), (newest) => hoursOf(newest.ScheduleTimes));
    const update = { PracticeInfoId, ScheduleTimes: scheduleOf(hours) };
    // With any other result the changes and the editor stay as they are, so the doctor can try
    // again.
    if ((await ask(dispatch, updateMyPracticeInfo(update))) !== 'done') return;
    // Both steps are needed to get back to reading, since `isEditing` holds as long as either
    // changes or the wish to edit remain.
    forget();
    setWantsToEdit(false);
  });
  // While a save is under way, leaving neither counts as losing changes nor gets `forget`. The
  // save drops them itself once it succeeds, so after a failure they are still held.
  const leave = useAskedLeave(hasChanged && !isSaving, isSaving ? undefined : forget);

  return (
    <View style={styles.screen}>
      <CommonNavBar
        title={hoursTitle()}
        rightChild={!isEditing && <NavBarText>{strings('chronicPain.change_work_time')}</NavBarText>}
        onPressLeft={leave}
        onPressRight={isEditing ? undefined : () => setWantsToEdit(true)}
      />
      <ScrollView contentContainerStyle={styles.days}>
        {WEEK_DAY_MAP.map((day) => (
          <WorkDayCard
            key={day}
            dataKey={day}
            data={values[day]}
            canSave={isEditing}
            language={language}
            onSelect={(chosenDay, hours) => change({ [chosenDay]: hours })}
          />
        ))}
      </ScrollView>
      <BottomButton
        testID="save_hours"
        hide={!isEditing}
        active
        text={strings('common.save')}
        onPress={() =>
          ShowConfirmDialog.show({ message: `${strings('chronicPain.save_alert')}?`, onRightPress: () => void save() })
        }
      />
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  days: { paddingBottom: 24 },
});
