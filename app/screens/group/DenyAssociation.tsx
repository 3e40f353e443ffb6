import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { StaticTextInput } from '../../components/Comment/StaticTextInput';
import { EditorPage } from '../../components/Form/EditorPage';
import { useKeptForm } from '../../components/Form/useKeptForm';
import { ReportRow } from '../../components/Report/ReportRow';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { denyAssociationMemberApplication } from '../../state/group/actions';
import type { JoinApplication } from '../../state/group/groupDetail';
import { ask } from '../../state/requests';
import { createStyles } from '../../theme/styleSheet';

/** The one reason that asks for a note. */
const OTHER = 'Other';
const LONGEST_NOTE = 60;

const reasons = [
  { Reason: 'Specialty', text: () => strings('group.specialty_difference') },
  { Reason: 'Experience', text: () => strings('group.experience_difference') },
  { Reason: 'Application', text: () => strings('group.only_offline') },
  { Reason: OTHER, text: () => strings('group.other') },
];

/** Why somebody may not join the association. */
export default function DenyAssociation({ item: { kqvId }, gId }: { item: JoinApplication; gId: string }) {
  useTheme();
  const dispatch = useDispatch();
  const { values, change, ...form } = useKeptForm(`deny.${kqvId}`, { Reason: '', note: '' });
  const isOther = values.Reason === OTHER;

  const save = () => {
    const denial = { Comment: isOther ? values.note : '', PetitionId: kqvId, Reason: values.Reason };
    return ask(dispatch, denyAssociationMemberApplication(denial, gId));
  };
  return (
    <EditorPage
      {...form}
      title={strings('common.reason')}
      saveText={strings('common.submit')}
      canSave={Boolean(values.Reason)}
      save={save}
    >
      {reasons.map(({ Reason, text }) => (
        <ReportRow
          key={Reason}
          data={{ Reason, isChecked: Reason === values.Reason }}
          rightText={text()}
          onPress={() => change({ Reason })}
        />
      ))}
      {isOther && (
        <View style={styles.note}>
          <StaticTextInput
            isShowInput
            isEditAble
            MAX_TEXT_LENGTH={LONGEST_NOTE}
            postText={values.note}
            placeholder={strings('group.denied_placeholder')}
            onChangeText={(note) => change({ note })}
          />
        </View>
      )}
    </EditorPage>
  );
}

const styles = createStyles({ note: { marginTop: 12 } });
