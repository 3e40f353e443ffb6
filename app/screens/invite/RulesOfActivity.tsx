/*
 * Shows the rules of the invitation activity as a scrolled page. The first six rules come from a
 * list of titles, some with a text below; the seventh is written out by itself because a phone
 * number to tap stands within its sentence. The tap leads to callSupport, whose failures end in an
 * error toast.
 */
import { Linking, ScrollView, Text, View } from 'react-native';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { ABOUT_US } from '../../services/constants/contact';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { showError } from '../../utils/rootToast';

/** So that the number stays on one line. */
const UNBROKEN_HYPHEN = '\u2011';

/**
 * Dials the number as it is configured, with plain hyphens; the unbroken ones are put in for
 * display alone. If the device cannot open the address nothing happens, and a rejection goes on to
 * the caller's catch.
 */
async function callSupport() {
  const address = strings('common.call_phone', { phone: ABOUT_US.phone });
  if (await Linking.canOpenURL(address)) await Linking.openURL(address);
}

/** What invitations bring, and on which conditions. */
export default function RulesOfActivity() {
  // Both hooks are called for rendering again, on a change of theme or language.
  useTheme();
  useLanguage();
  // Built at each render, so the texts follow the language. The title serves as key and must
  // therefore differ from rule to rule. Where the second place is left out, text is undefined and
  // no paragraph is drawn.
  const rules = [
    [strings('invite.rules_title1'), strings('invite.rules_content1')],
    [strings('invite.rules_title2'), strings('invite.rules_content2')],
    [strings('invite.rules_title3'), strings('invite.rules_content3')],
    [strings('invite.rules_title4')],
    [strings('invite.rules_title5')],
    [strings('invite.rules_title6')],
  ];
  return (
    <View style={styles.screen}>
      <CommonNavBar title={strings('invite.rules_activity')} />
      <ScrollView contentContainerStyle={styles.page}>
        {rules.map(([title, text]) => (
          <View key={title} style={styles.rule}>
            <Text style={styles.title}>{title}</Text>
            {text && <Text style={styles.text}>{text}</Text>}
          </View>
        ))}
        <Text style={styles.title}>
          {`${strings('invite.rules_title7')} `}
          <Text accessibilityRole="link" style={styles.phone} onPress={() => void callSupport().catch(showError)}>
            {ABOUT_US.phone.replace(/-/g, UNBROKEN_HYPHEN)}
          </Text>
          {strings('invite.rules_title7-1')}
        </Text>
      </ScrollView>
    </View>
  );
}

/**
 * The phone number is nested in a title, so it takes over size and weight from there and needs a
 * colour of its own only.
 */
const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  page: { padding: 20, paddingBottom: 48 },
  rule: { marginBottom: 24 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '500', color: '$fontColor2' },
  text: { marginTop: 8, fontSize: 14, lineHeight: 22, color: '$commonDarkFont2' },
  phone: { color: '$themeColor' },
});
