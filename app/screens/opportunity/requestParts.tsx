/*
 * Supplies the pieces of a request form: the text above it, a labelled field, the two fields about
 * the applicant, their first values and the submit button. None of them keeps state. Values come
 * in from the form, and edits of both applicant fields go out through one onChange. applicantOf
 * returns the same keys that ApplicantFields reads, so its result can serve as the starting
 * values.
 */
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { CommonButton } from '../../components/button/CommonButton';
import { FormLabel } from '../../components/Form/FormLabel';
import { ValidatorFormControl } from '../../components/Form/ValidatorFormControl';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { UserProfile } from '../../state/profile/userProfile';
import { createStyles } from '../../theme/styleSheet';

/** What becomes of a request, above its form. */
export function RequestDescription() {
  useTheme();
  return <Text style={styles.description}>{strings('opportunity.apply_desc')}</Text>;
}

/**
 * Accepts whatever ValidatorFormControl accepts, so a new prop there can be used without a change
 * here.
 */
interface FieldProps extends ComponentProps<typeof ValidatorFormControl> {
  label: string;
}

/**
 * The label is taken out and the rest goes to the control. The label reads required from the same
 * props, so its mark cannot differ from what the control is told.
 */
export const RequestField = ({ label, ...control }: FieldProps) => (
  <>
    <FormLabel label={label} required={control.required} />
    <ValidatorFormControl {...control} />
  </>
);

interface ApplicantProps {
  /**
   * The keys are the same words as the field props below and the keys from applicantOf. Renaming
   * one alone would part a field from its value.
   */
  values: { ApplicantName?: string; ApplicantAffiliation?: string };
  onChange: FieldProps['onChange'];
}

/** Who asks. */
export const ApplicantFields = ({ values, onChange }: ApplicantProps) => (
  <>
    <RequestField
      required
      testID="applicant_name"
      label={strings('opportunity.realName')}
      placeholder={strings('opportunity.name_placeholder')}
      field="ApplicantName"
      value={values.ApplicantName}
      onChange={onChange}
    />
    <RequestField
      required
      testID="applicant_affiliation"
      label={strings('opportunity.groupName')}
      placeholder={strings('opportunity.group_placeholder')}
      field="ApplicantAffiliation"
      value={values.ApplicantAffiliation}
      onChange={onChange}
    />
  </>
);

/**
 * A profile still without a name or affiliation is accepted, and the missing part is passed on as
 * undefined. The profile itself must be an object, as taking null or undefined apart would throw.
 */
export const applicantOf = ({ DisplayName, Affiliation }: Partial<UserProfile>, language: Language) => ({
  ApplicantName: inEitherLanguage(DisplayName, language),
  ApplicantAffiliation: inEitherLanguage(Affiliation?.Name, language),
});

/**
 * Whether the request may be sent is the caller's decision, given through disabled.
 */
export const SubmitButton = ({ disabled, onPress }: { disabled: boolean; onPress: () => void }) => (
  <CommonButton testID="submit_request" disabled={disabled} containerStyle={styles.submit} onPress={onPress}>
    {strings('common.submit')}
  </CommonButton>
);

/**
 * With flex at 0 the button keeps its height of 44 instead of growing to fill the form.
 */
const styles = createStyles({
  description: { fontSize: 14, lineHeight: 20, color: '$commonDarkFont3' },
  submit: { flex: 0, height: 44, marginTop: 24, marginHorizontal: 14 },
});
