import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CommonButton } from '../../../components/button/CommonButton';
import { ShowConfirmDialog } from '../../../components/ConfirmDialog/ShowConfirmDialog';
import { FormScroll } from '../../../components/Form/FormScroll';
import { SavingCover } from '../../../components/Form/SavingCover';
import { useEditor } from '../../../components/Form/useEditor';
import { useKeptForm } from '../../../components/Form/useKeptForm';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { NavBarText } from '../../../components/NavBar/NavBarText';
import { useTheme } from '../../../context/ThemeManager';
import { addHapticFeedback } from '../../../hoc/addHapticFeedback';
import { authDecorator } from '../../../navigations/authDecorator';
import { useScene } from '../../../navigations/useScene';
import { ifIphoneX } from '../../../platform/screen';
import { useBackPress } from '../../../platform/useBackPress';
import { BUTTON_THEME } from '../../../services/constants/controls';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import type { GroupDetail } from '../../../state/group/groupDetail';
import { closeOpportunity, createGlobalOpportunity } from '../../../state/opportunity/actions';
import type { DraftOpportunity } from '../../../state/opportunity/opportunitySummary';
import { ask } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { createOpportunity } from '../../../state/settings/actions';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { showRootToast } from '../../../utils/rootToast';
import { useLastTry } from '../../../utils/useLastTry';
import { ContactFields } from './ContactFields';
import { InstitutionRow } from './InstitutionRow';
import { contactError, contactOf, isComplete, toFields, toForm } from './opportunityFields';
import { OpportunityRows } from './OpportunityRows';
import { useInstitution } from './useInstitution';

interface Props {
  draft: DraftOpportunity | null;
  oId?: string;
  groupDetail?: Pick<GroupDetail, 'kqvId' | 'GroupName'>;
}

/** An opportunity is written, kept as a draft, and published. */
export function OpportunityEditor({ draft, oId, groupDetail }: Props) {
  useTheme();
  const dispatch = useDispatch();
  const { close } = useScene();
  const isGlobal = useSelector(({ users }: RootState) => Boolean(users.permissions?.ManageOpportunityGlobal));
  const [initial] = useState(() => toFields(draft));
  const key = `opportunity.${oId ?? `new.${groupDetail?.kqvId ?? ''}`}`;
  const lastTry = useLastTry(key, isGlobal ? api.createGlobalOpportunity : api.createOpportunity);
  const { values, change, over, hasChanged, forget } = useKeptForm(key, initial, { lastTry });
  const institution = useInstitution({ kept: initial.institution, chosen: values.institution, isGlobal, groupDetail });
  const canPublish = isComplete(values) && institution.isSettled;

  const save = async (isPublished: boolean) => {
    const refusal = isGlobal && contactError(values);
    if (refusal) showRootToast(refusal, true);
    if (refusal || !(isPublished ? canPublish : hasChanged)) return false;
    const fields = oId ? await over(api.getDraftOpportunity({ oId }), toFields) : values;
    const form = {
      ...toForm(fields, institution.id),
      ...(isGlobal && { Contact: contactOf(fields) }),
      ...(isPublished && { Publish: true }),
    };
    /**
     * The last try may have arrived although its response was lost. If it was published, it becomes a draft again, and
     * this version replaces it under the same id.
     */
    const arrived = await lastTry.find(form);
    if (arrived?.sent.Publish) await api.recycleOpportunity({ OpportunityId: arrived.reply.kqvId });
    const kqvId = oId ?? arrived?.reply.kqvId ?? (await lastTry.read())?.sent.kqvId;
    const sent = { ...form, ...(kqvId && { kqvId }) };
    if (!oId) lastTry.keep(sent);
    const create = isGlobal ? createGlobalOpportunity : createOpportunity;
    const outcome = await ask(dispatch, create(sent));
    if (outcome === 'done') showRootToast(strings(isPublished ? 'control.published' : 'patient.save_success'));
    return outcome;
  };
  const { press, isSaving, leave } = useEditor({
    hasChanged,
    save,
    forget,
    leaveQuestion: {
      title: `${strings('control.save_draft_message')}?`,
      message: strings('control.save_draft_otherwise'),
      instead: {
        save: () => saveDraft(),
        saveText: strings('control.save_draft_confirm'),
        giveUpText: strings('control.save_draft_cancel'),
      },
    },
  });
  // There is no way back while saving: the member might write the same opportunity again.
  useBackPress(() => true, isSaving);
  const send = (isPublished: boolean) => authDecorator(addHapticFeedback(() => void press(isPublished)));
  const saveDraft = send(false);

  const remove = (id: string) =>
    ShowConfirmDialog.show({
      title: strings('contact.confirm_del'),
      message: strings('control.del_opportunity_msg'),
      onRightPress: () => {
        void ask(dispatch, closeOpportunity(id)).then((outcome) => outcome === 'done' && forget());
        close();
      },
    });

  const buttons = (
    <View style={styles.footer}>
      <CommonButton
        testID="save_opportunity"
        buttonTheme={BUTTON_THEME.default}
        disabled={!hasChanged || isSaving}
        onPress={saveDraft}
      >
        {strings('control.save_draft')}
      </CommonButton>
      <View style={styles.gap} />
      <CommonButton testID="publish_opportunity" disabled={!canPublish || isSaving} onPress={send(true)}>
        {strings('control.publish')}
      </CommonButton>
    </View>
  );
  return (
    <View style={styles.page}>
      <CommonNavBar
        title={strings('control.create_opportunity')}
        imageSource={Images.nav.close}
        leftLabel={strings('common.close')}
        leftDisabled={isSaving}
        onPressLeft={leave}
        rightChild={oId && <NavBarText disabled={isSaving}>{strings('common.del')}</NavBarText>}
        rightDisabled={isSaving}
        onPressRight={oId ? () => remove(oId) : undefined}
      />
      <SavingCover isSaving={isSaving}>
        <FormScroll keyboardDismissMode="on-drag" footer={buttons}>
          <View style={styles.card}>
            <InstitutionRow {...institution} onChange={(chosen) => change({ institution: chosen })} />
          </View>
          <View style={styles.card}>
            <OpportunityRows formKey={key} values={values} change={change}>
              {isGlobal && <ContactFields values={values} change={change} />}
            </OpportunityRows>
          </View>
        </FormScroll>
      </SavingCover>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  card: { marginBottom: '$grid', paddingLeft: 16, backgroundColor: '$backgroundThirdColor' },
  footer: {
    flexDirection: 'row',
    paddingTop: 10,
    paddingBottom: 10 + ifIphoneX(24, 0),
    paddingHorizontal: 16,
    borderTopWidth: 0.5,
    borderTopColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  gap: { width: 12 },
});
