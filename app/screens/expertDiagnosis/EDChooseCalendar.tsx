/*
 * Lets the doctor propose times for the consultation, in two views of one step: the list of times
 * and the choice of a single one. The times live in the edChoose state, while the one being picked
 * is local until it is confirmed. Whether the local choice is set decides which view is drawn. On
 * the way on, the list is checked and the next step is opened, or in an edit the page that opened
 * this one is uncovered again.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { DimmingPressable } from '../../components/Pressable/PressableOpacity';
import { goBack, openScene } from '../../navigations/navigation';
import { updateConsultationDates } from '../../state/edChoose/actions';
import { datesFault, MOST_DATES, overFault, without } from '../../state/edChoose/bookingRules';
import type { DiagnosisDate } from '../../state/edChoose/expertDiagnosis';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { showRootToast } from '../../utils/rootToast';
import { BookedTime, NothingChosen } from './bookingParts';
import { headingStyles } from './headingStyles';
import { StepButton, StepPage } from './StepPage';
import { isOpenTime, type PickedTime, TimeChoice, timeOf } from './TimeChoice';

const TITLE = '添加会诊时间';

/** One or two times are proposed. The confirmation opens this step once more, with `isEdit`. */
export default function EDChooseCalendar({ isEdit }: { isEdit?: boolean }) {
  const dispatch = useDispatch();
  const times = useSelector(({ edChoose }: RootState) => edChoose.ConsultationDates);
  /** What is being picked, and the place that it will take in the list. */
  const [choice, setChoice] = useState<PickedTime & { place: number }>();

  // The action takes the whole list, so adding, changing and deleting each build a new one and
  // send it through here.
  const update = (changed: DiagnosisDate[]) => dispatch(updateConsultationDates(changed));
  const deleteAt = (place: number) => update(without(times, place));
  // The stored time calls its slot index, while the choice calls it slot. The place is kept too,
  // so that the result replaces this entry instead of being added.
  const editAt = (place: number) => setChoice({ place, Day: times[place].Day, slot: times[place].index });
  const jumpNextAction = () => {
    const chosen = { ConsultationDates: times };
    // The second check runs only when the first returns null or undefined, so one fault is told at
    // a time. The times are already in the store, so an edit has nothing to save before it goes
    // back.
    const fault = datesFault(chosen) ?? overFault(chosen);
    if (fault) showRootToast(fault, true);
    else if (isEdit) goBack();
    else openScene('edChooseFile');
  };

  // All hooks stand above this branch. One placed below it would run in the list view only, and
  // React requires the same hooks in each render.
  if (choice) {
    const updateNextAction = () => {
      // Without a complete time nothing is stored and the choice stays open.
      const time = timeOf(choice);
      if (!time) return;
      // The list belongs to the store and may not be changed in place, so the entry is written
      // into a copy.
      const changed = [...times];
      // One assignment serves both cases. With one time in the list, a new one has place 1, just
      // past the end, and is appended; editing that one has place 0 and overwrites it.
      changed[choice.place] = time;
      update(changed);
      setChoice(undefined);
    };
    // The two views have different keys, so React mounts a fresh page when they switch instead of
    // carrying over the state of the other. Spreading the picked values over the old choice keeps
    // its place.
    return (
      <StepPage
        key="choice"
        title={TITLE}
        step={3}
        buttons={
          <StepButton testID="ed_take_time" text="下一步" active={isOpenTime(choice)} onPress={updateNextAction} />
        }
      >
        <TimeChoice picked={choice} onPick={(picked) => setChoice({ ...choice, ...picked })} />
      </StepPage>
    );
  }

  const link = (testID: string, text: string, onPress: () => void) => (
    <DimmingPressable testID={testID} hitSlop={6} style={styles.link} onPress={onPress}>
      <Text style={styles.linkText}>{text}</Text>
    </DimmingPressable>
  );
  // A new time gets the length of the list as its place, and that button is active only below
  // MOST_DATES. The link to delete appears from two times on, so the last one can be edited here
  // but not removed.
  return (
    <StepPage
      key="list"
      title={TITLE}
      step={3}
      buttons={
        <>
          <StepButton
            testID="ed_add_time"
            text="添加新日期"
            active={times.length < MOST_DATES}
            onPress={() => setChoice({ place: times.length })}
          />
          <StepButton testID="ed_next_time" text="下一步" active={times.length > 0} onPress={jumpNextAction} />
        </>
      }
    >
      <Text style={headingStyles.heading}>预约会诊时间</Text>
      {times.length ? (
        <View style={headingStyles.card}>
          {times.map((time, place) => (
            <BookedTime key={place} time={time}>
              {times.length > 1 && link(`ed_delete_time_${place}`, '删除日期', () => deleteAt(place))}
              {link(`ed_edit_time_${place}`, '编辑日期', () => editAt(place))}
            </BookedTime>
          ))}
        </View>
      ) : (
        <NothingChosen text="您还没有选择任何会诊时段" />
      )}
    </StepPage>
  );
}

const styles = createStyles({
  link: { justifyContent: 'center', height: 32, marginLeft: 16 },
  linkText: { fontSize: 13, lineHeight: 18, color: '$btnTheme' },
});
