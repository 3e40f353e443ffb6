/*
 * Collects an application for one opportunity inside a sheet and sends it. Typed values go into a
 * form kept per opportunity, and the submit handler checks the email, adds what the opportunity
 * itself supplies and posts the result. The kept values are dropped in two cases, after a
 * successful submission and when the member gives up. The owner of the sheet learns of a success
 * through `callBack`, and can start the same way out as the close button through the handle in
 * `ref`.
 */
import { type Ref, useState } from 'react';
import { Dimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ActionSheet } from '../../../components/ActionSheet/ActionSheet';
import { ShowConfirmDialog } from '../../../components/ConfirmDialog/ShowConfirmDialog';
import { FormScroll } from '../../../components/Form/FormScroll';
import { useKeptForm } from '../../../components/Form/useKeptForm';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { ifIphoneX } from '../../../platform/screen';
import { api } from '../../../services/api';
import { FORM_CONTROL_TYPE } from '../../../services/constants/controls';
import { getLanguage, strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { ApplicationForm } from '../../../state/opportunity/application';
import type { OpportunityDetail } from '../../../state/opportunity/opportunitySummary';
import { getCurrentProfile } from '../../../state/profile/selectors';
import { Pictures } from '../../../theme/morePictures';
import { createStyles } from '../../../theme/styleSheet';
import { showRootToast } from '../../../utils/rootToast';
import { useHandle } from '../../../utils/useHandle';
import { useSending } from '../../../utils/useSending';
import { isEmail } from '../../../utils/validation';
import { ApplicantFields, applicantOf, RequestDescription, RequestField, SubmitButton } from '../requestParts';

export interface ApplyFormHandle {
  /** Closes the sheet, and asks before it. */
  leave(): void;
}

interface Props {
  ref?: Ref<ApplyFormHandle>;
  id: string;
  data: OpportunityDetail;
  defaultEmail: string;
  /** Closes the sheet, too. */
  callBack: (id: string, applicationId?: string) => void;
}

/** A sheet never covers the whole screen. */
export const applyFormHeight = () => Math.min(ifIphoneX(630, 596), 0.9 * Dimensions.get('window').height);

/** The application for an opportunity, as the whole content of a sheet. */
export function ApplyForm({ ref, id, data, defaultEmail, callBack }: Props) {
  useTheme();
  // `getLanguage` is passed as an initialiser and runs on the first render only. The language thus
  // stays the same while the form is mounted, for the applicant details as for the institution
  // name that is sent.
  const [language] = useState(getLanguage);
  // After a link, this form can open before the member's own profile is loaded.
  const profile = useSelector(getCurrentProfile);
  // The id in the key keeps the drafts of different opportunities apart. `OpportunityId` is no
  // part of the draft, as it is added on submission.
  const kept = useKeptForm<Omit<ApplicationForm, 'OpportunityId'>>(`apply.${id}`, {
    ...applicantOf(profile, language),
    Email: defaultEmail,
  });
  const { values } = kept;
  const { ApplicantName, ApplicantAffiliation, Email, Note } = values;
  // Holds the refused text itself instead of a flag. Any edit makes `Email` differ from it and
  // clears the red frame with no reset, and typing the same refused text again brings the frame
  // back.
  const [refusedEmail, setRefusedEmail] = useState('');
  // Tests only that the three values are present. The shape of the address is checked on
  // submission, so the button is enabled for a malformed one.
  const isComplete = Boolean(ApplicantName && ApplicantAffiliation && Email);

  const change = (field = '', value: string) => kept.change({ [field]: value });

  // A refused address returns before the request, with the draft untouched. If the request
  // rejects, `forget` and `callBack` are not reached, so the values are still there for another
  // try. An empty reply is accepted, and `callBack` then gets no application id.
  const [submit] = useSending(async () => {
    if (!isEmail(Email ?? '')) {
      setRefusedEmail(Email ?? '');
      return showRootToast(strings('login.illegalEmail'), true);
    }
    // The spread comes first so that the id and institution name of this opportunity win over
    // entries of the same name in the draft.
    const form = {
      ...values,
      OpportunityId: id,
      IntentionInstitution: inEitherLanguage(data.Institution?.Name, language),
    };
    const reply = await api.submitApplication(form);
    kept.forget();
    callBack(id, reply?.ApplicationId);
    showRootToast(strings('message.submit_success'));
  });

  // Drops the draft before hiding the sheet, so that the next opening starts afresh.
  const giveUp = () => {
    kept.forget();
    ActionSheet.hide();
  };
  // With all four values empty there is nothing to lose, and the sheet closes at once. A prefilled
  // name or default email counts as content, so an untouched form can ask too.
  const leave = () => {
    if (!ApplicantName && !ApplicantAffiliation && !Email && !Note) return giveUp();
    ShowConfirmDialog.show({
      title: `${strings('profile.confirm_exit')}?`,
      message: strings('profile.exit_msg'),
      onRightPress: giveUp,
    });
  };
  // Only `leave` is exposed, not `giveUp`, so an owner that closes the sheet this way cannot skip
  // the question.
  useHandle(ref, () => ({ leave }));

  return (
    <View testID="apply_form" style={styles.panel}>
      <PressableOpacity accessibilityLabel={strings('common.close')} hitSlop={8} style={styles.close} onPress={leave}>
        <Picture source={Pictures.popIconClose} style={styles.closeIcon} />
      </PressableOpacity>
      <FormScroll contentContainerStyle={styles.form}>
        <RequestDescription />
        <ApplicantFields values={values} onChange={change} />
        <RequestField
          required
          testID="applicant_email"
          label={strings('common.email_label')}
          placeholder={strings('register.input_email')}
          field="Email"
          value={Email}
          useControlledValidate
          controlledValidate={Boolean(Email) && Email !== refusedEmail}
          onChange={change}
        />
        <RequestField
          testID="applicant_note"
          type={FORM_CONTROL_TYPE.textarea}
          label={strings('opportunity.remark')}
          placeholder={strings('opportunity.note_placeholder')}
          field="Note"
          value={Note}
          onChange={change}
        />
        <SubmitButton disabled={!isComplete} onPress={() => void submit()} />
      </FormScroll>
    </View>
  );
}

const styles = createStyles({
  panel: {
    flex: 1,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
    backgroundColor: '$backgroundColor',
  },
  close: { alignSelf: 'flex-start', padding: 12 },
  closeIcon: { width: 24, height: 24 },
  form: { paddingHorizontal: 16, paddingBottom: ifIphoneX(50, 24) },
});
