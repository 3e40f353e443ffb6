/*
 * Lists the experts and lets the doctor tick those to be asked. A choice is stored twice, as an id
 * and as a short summary for showing the face and name later without another request. Both lists
 * are changed together on each press, so that the same place in both means the same expert. The
 * number chosen is checked when going on, which opens the calendar or, in an edit, returns to the
 * page before.
 */
import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { goBack, openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { updateSpecialists, updateSpeciaInfolists } from '../../state/edChoose/actions';
import { expertsFault, MOST_EXPERTS, without } from '../../state/edChoose/bookingRules';
import type { Specialist } from '../../state/edChoose/expertDiagnosis';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { showRootToast } from '../../utils/rootToast';
import { ExpertAvatar } from './bookingParts';
import { ChoiceList } from './ChoiceList';
import { ChoiceRow, choiceStyles } from './ChoiceRow';
import { StepButton, StepPage } from './StepPage';

/** Two to four experts are asked. The confirmation opens this step once more, with `isEdit`. */
export default function EDChooseExpert({ isEdit }: { isEdit?: boolean }) {
  const dispatch = useDispatch();
  const Specialists = useSelector(({ edChoose }: RootState) => edChoose.Specialists);
  // Runs parallel to Specialists: entry 1 here describes the expert whose id is entry 1 there. The
  // summaries hold no id of their own, so the order is the only link between the two.
  const summaries = useSelector(({ edChoose }: RootState) => edChoose.SpeciaInfolists);
  const userId = useSelector(({ users }: RootState) => users.userId);
  // Experts cannot choose themselves.
  const request = useApiRequest(async () => (await api.getSpecialist()).filter(({ UserId }) => UserId !== userId));

  // Pressing a row toggles it. An expert already chosen can be taken out even when the list is
  // full, since the limit is checked for additions only.
  const selectExpert = ({ UserId, AvatarVersion, AvatarFileName, DisplayName }: Specialist) => {
    // The place is -1 for an expert not yet chosen. With ids a, b, c, pressing b gives 1, and
    // entry 1 leaves both lists; pressing d gives -1, and d is appended to both.
    const place = Specialists.indexOf(UserId);
    // The message spells out the number, so it has to be changed along with MOST_EXPERTS.
    if (place < 0 && Specialists.length >= MOST_EXPERTS) {
      showRootToast('最多选择4个医生', true);
      return;
    }
    // Only what is needed to draw the expert is kept, with the name already resolved to one
    // string.
    const summary = { AvatarVersion, AvatarFileName, name: inEitherLanguage(DisplayName, 'zh') };
    // Both updates use the place found before either of them, and the lists as they were at this
    // render. Changing just one list would put names and faces beside the wrong ids.
    dispatch(updateSpecialists(place < 0 ? [...Specialists, UserId] : without(Specialists, place)));
    dispatch(updateSpeciaInfolists(place < 0 ? [...summaries, summary] : without(summaries, place)));
  };
  const next = () => {
    // Too few experts are found out here and not while ticking, as the choice has to pass through
    // one expert on its way to two.
    const fault = expertsFault({ Specialists });
    if (fault) showRootToast(fault, true);
    else if (isEdit) goBack();
    else openScene('edChooseCalendar');
  };

  const renderRow = (expert: Specialist) => {
    const { UserId, DisplayName, Title, Department, Affiliation } = expert;
    // The department or the affiliation may be missing. Empty names are filtered out below, so
    // that no stray space is left before or after the other one.
    const place = [Department?.Name, Affiliation?.Name].map((name) => inEitherLanguage(name, 'zh'));
    return (
      <ChoiceRow
        role="checkbox"
        testID={`ed_expert_${UserId}`}
        isChosen={Specialists.includes(UserId)}
        picture={<ExpertAvatar expert={expert} size={48} />}
        onPress={() => selectExpert(expert)}
      >
        <View style={choiceStyles.line}>
          <Text numberOfLines={1} style={[choiceStyles.name, styles.name]}>
            {inEitherLanguage(DisplayName, 'zh')}
          </Text>
          <Text numberOfLines={1} style={choiceStyles.beside}>
            {inEitherLanguage(Title, 'zh')}
          </Text>
        </View>
        <Text numberOfLines={2} style={choiceStyles.about}>
          {place.filter(Boolean).join(' ')}
        </Text>
      </ChoiceRow>
    );
  };
  // The button looks active from the first expert on, which does not yet mean that the number
  // suffices. It stays pressable so that next can say what is lacking.
  return (
    <StepPage
      title="添加会诊专家"
      step={2}
      isList
      buttons={
        <StepButton
          testID="ed_next_expert"
          text="下一步"
          active={Specialists.length > 0}
          isAlwaysPressable
          onPress={next}
        />
      }
    >
      <Text style={styles.count}>{`可选择医生${Specialists.length}/${MOST_EXPERTS}`}</Text>
      <ChoiceList request={request} chosen={Specialists} keyOf={({ UserId }) => UserId} renderRow={renderRow} />
    </StepPage>
  );
}

const styles = createStyles({
  count: { paddingVertical: 10, paddingHorizontal: 16, fontSize: 13, lineHeight: 18, color: '$commonDarkFont2' },
  // A long title gives way to the name.
  name: { flexShrink: 0, maxWidth: '70%' },
});
