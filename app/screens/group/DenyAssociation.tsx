/*
 * Collects a reason and a note for turning down an application to join an association, then sends
 * them. useKeptForm holds what was entered, ReasonView edits it through change, and EditorPage
 * gets save, which sends the denial along with the group's id.
 */
import { useDispatch } from 'react-redux';
import { EditorPage } from '../../components/Form/EditorPage';
import { useKeptForm } from '../../components/Form/useKeptForm';
import { isReasonSound, noReason, noteOf, ReasonView } from '../../components/Report/ReasonView';
import { strings } from '../../services/translations';
import { denyAssociationMemberApplication } from '../../state/group/actions';
import type { JoinApplication } from '../../state/group/groupDetail';
import { ask } from '../../state/requests';

/**
 * Serves both as the limit given to ReasonView and as the one isReasonSound checks, so that the
 * page can't accept a length other than the one it asks for.
 */
const LONGEST_NOTE = 60;

/**
 * A function, so that the texts are looked up at each render and not once at import, before a
 * change of language.
 */
const reasons = () => [
  { name: 'Specialty', text: strings('group.specialty_difference') },
  { name: 'Experience', text: strings('group.experience_difference') },
  { name: 'Application', text: strings('group.only_offline') },
  { name: 'Other', text: strings('group.other') },
];

/** Why somebody may not join the association. */
export default function DenyAssociation({ item: { kqvId }, gId }: { item: JoinApplication; gId: string }) {
  const dispatch = useDispatch();
  // The key carries the application's id, which keeps the draft for one applicant apart from that
  // for another.
  const { values, change, ...form } = useKeptForm(`deny.${kqvId}`, noReason);

  const save = () => {
    const denial = { Comment: noteOf(values), PetitionId: kqvId, Reason: values.reason };
    return ask(dispatch, denyAssociationMemberApplication(denial, gId));
  };
  return (
    <EditorPage
      {...form}
      title={strings('common.reason')}
      saveText={strings('common.submit')}
      canSave={isReasonSound(values, LONGEST_NOTE)}
      save={save}
    >
      <ReasonView
        reasons={reasons()}
        entered={values}
        onChange={change}
        longestNote={LONGEST_NOTE}
        notePlaceholder={strings('group.denied_placeholder')}
      />
    </EditorPage>
  );
}
