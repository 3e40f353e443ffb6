/*
 * Offers an email and a phone field side by side. It keeps no state: the texts come from `values`,
 * and each edit goes back through `change` with just the field that was edited.
 */
import { Text, View } from 'react-native';
import { FloatingInput } from '../../../components/TextInput/FloatingInput';
import { useTheme } from '../../../context/ThemeManager';
import { strings } from '../../../services/translations';
import { createStyles } from '../../../theme/styleSheet';
import { showRootToast } from '../../../utils/rootToast';
import type { OpportunityFields } from './opportunityFields';

/**
 * Finds a single Chinese character from U+4E00 to U+9FA5 anywhere in the text. Other letters
 * beyond ASCII, such as é, do not match.
 */
const IDEOGRAPH = /[\u4e00-\u9fa5]/;

interface Props {
  values: OpportunityFields;
  /**
   * The receiver has to merge the fields into its values: an edit of the email arrives as `{ email
   * }` and says nothing about the phone.
   */
  change: (fields: Partial<OpportunityFields>) => void;
}

/** Where applicants can ask when somebody posts for an institution of others. */
export function ContactFields({ values, change }: Props) {
  useTheme();
  const changeEmail = (email: string) => {
    // Passed on before the test, so a text with an ideograph stays in the field and the toast only
    // warns. The warning comes again with each edit until the last ideograph is gone.
    change({ email });
    if (IDEOGRAPH.test(email)) showRootToast(strings('login.illegalEmail'), true);
  };
  return (
    <View style={styles.block}>
      <Text style={styles.title}>{strings('common.contact')}</Text>
      <View style={styles.row}>
        <FloatingInput
          testID="contact_email"
          label={strings('common.email')}
          value={values.email}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          clearButtonMode="while-editing"
          style={styles.field}
          onChangeText={changeEmail}
        />
        <Text style={styles.or}>{strings('common.or')}</Text>
        <FloatingInput
          testID="contact_phone"
          label={strings('common.phone')}
          value={values.phone}
          keyboardType="phone-pad"
          clearButtonMode="while-editing"
          style={styles.field}
          onChangeText={(phone) => change({ phone })}
        />
      </View>
    </View>
  );
}

const styles = createStyles({
  block: {
    paddingTop: 16,
    paddingRight: 20,
    paddingBottom: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  title: { fontSize: 16, lineHeight: 22, color: '$commonDarkFont2' },
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  field: { flex: 1 },
  or: { marginHorizontal: 12, paddingBottom: 10, fontSize: 14, color: '$grayDarkFont3' },
});
