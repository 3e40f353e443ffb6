/*
 * Collects a request for an opportunity that does not exist yet and sends it with
 * `api.submitIntention`. The form starts from the profile's applicant details, and its values live
 * in one kept object that the inputs read from and write back to through a single `change`
 * function. A filled form can be submitted, after which the kept values are dropped and the scene
 * closes. The close button takes the other way out, through `leave`, which is given the same
 * `forget`. The list of fund sources is loaded separately, so the form can be drawn before it
 * arrives.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { FormScroll } from '../../components/Form/FormScroll';
import { useAskedLeave } from '../../components/Form/useAskedLeave';
import { useKeptForm } from '../../components/Form/useKeptForm';
import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { useScene } from '../../navigations/useScene';
import { api } from '../../services/api';
import { FORM_CONTROL_TYPE } from '../../services/constants/controls';
import { strings } from '../../services/translations';
import type { IntentionForm } from '../../state/opportunity/application';
import { getCurrentProfile } from '../../state/profile/selectors';
import { Pictures } from '../../theme/morePictures';
import { createStyles } from '../../theme/styleSheet';
import { showRootToast } from '../../utils/rootToast';
import { useSending } from '../../utils/useSending';
import { ApplicantFields, applicantOf, RequestDescription, RequestField, SubmitButton } from './requestParts';

/** A request for an opportunity that nobody offers yet. */
export default function CustomOpportunity() {
  useTheme();
  const language = useLanguage();
  const { close } = useScene();
  const profile = useSelector(getCurrentProfile);
  // `applicantOf` supplies the starting values from the profile and the current language. `values`
  // is the only copy of the input; no field holds state of its own here.
  const { values, change: keep, forget } = useKeptForm<IntentionForm>('intention', applicantOf(profile, language));
  // `fundSource` can be undefined, for instance before the request has answered; the select then
  // gets an empty object as its options.
  const { data: fundSource } = useApiRequest(api.getFundSource);

  const { ApplicantName, ApplicantAffiliation, IntentionInstitution, IntentionSpecialty, FundSource } = values;
  // `Remark` is left out of this list on purpose of the rule that it is optional: with the five
  // listed values filled and no remark, the button is enabled. One empty value among the five
  // disables it.
  const isComplete = [ApplicantName, ApplicantAffiliation, IntentionInstitution, IntentionSpecialty, FundSource].every(
    Boolean,
  );
  // One filled value is enough to make the first argument true, and details taken over from the
  // profile count as well as typed ones.
  const leave = useAskedLeave(Object.values(values).some(Boolean), forget);
  // The computed key turns `change('FundSource', x)` into `{ FundSource: x }`, so the `field` prop
  // of an input has to match a key of `IntentionForm` exactly.
  const change = (field = '', value: string) => keep({ [field]: value });
  // The order matters: if `submitIntention` rejects, nothing after the `await` runs, so the values
  // stay and the scene remains open for another try.
  const [submit] = useSending(async () => {
    await api.submitIntention(values);
    forget();
    close();
    showRootToast(strings('message.submit_success'));
  });

  return (
    <View style={styles.page}>
      <CommonNavBar
        showShadowStyle={false}
        imageSource={Pictures.popIconClose}
        leftLabel={strings('common.close')}
        onPressLeft={leave}
        containerStyle={styles.bar}
      />
      <FormScroll contentContainerStyle={styles.form}>
        <RequestDescription />
        <ApplicantFields values={values} onChange={change} />
        <RequestField
          required
          testID="desired_institution"
          label={strings('opportunity.intentionInstitution')}
          placeholder={strings('opportunity.hospital_placeholder')}
          field="IntentionInstitution"
          value={IntentionInstitution}
          onChange={change}
        />
        <RequestField
          required
          testID="desired_specialty"
          label={strings('opportunity.intentionSpecialty')}
          placeholder={strings('opportunity.specialty_placeholder')}
          field="IntentionSpecialty"
          value={IntentionSpecialty}
          onChange={change}
        />
        <RequestField
          required
          type={FORM_CONTROL_TYPE.select}
          label={strings('opportunity.fundSource')}
          placeholder={strings('opportunity.fundSource_placeholder')}
          field="FundSource"
          value={FundSource}
          options={fundSource ?? {}}
          language={language}
          onChange={change}
        />
        <RequestField
          testID="request_note"
          type={FORM_CONTROL_TYPE.textarea}
          label={strings('opportunity.remark')}
          placeholder={strings('opportunity.note_placeholder')}
          field="Remark"
          value={values.Remark}
          onChange={change}
        />
        <SubmitButton disabled={!isComplete} onPress={() => void submit()} />
      </FormScroll>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  bar: { backgroundColor: 'transparent' },
  form: { paddingHorizontal: 16, paddingBottom: 40 },
});
