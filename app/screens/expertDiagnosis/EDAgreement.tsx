/*
 * Shows the text of the informed consent and records whether it was agreed to. The text comes from
 * consentText and is laid out by two small helpers, one for indented paragraphs and one for dotted
 * lists. Agreeing sets the flag in the edChoose state and goes back; the other button only goes
 * back. The page that opened this one learns of the answer through the store, as nothing is handed
 * back on leaving.
 */
import { ScrollView, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CommonButton } from '../../components/button/CommonButton';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { goBack } from '../../navigations/navigation';
import { BUTTON_THEME } from '../../services/constants/controls';
import { updateAgree } from '../../state/edChoose/actions';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { consentText } from './consentText';

/**
 * An em space is as wide as the font size, so one takes about the room of one Chinese character.
 * The default of two gives the customary indent of a Chinese paragraph.
 */
const EM_SPACE = '\u2003';

/**
 * The indent is made of characters in front of the text, so it shifts the first line only and
 * wrapped lines start at the edge. The children must be one plain string, because they are joined
 * with +.
 */
const Paragraph = ({ children, indent = 2 }: { children: string; indent?: number }) => (
  <Text style={[styles.text, styles.paragraph]}>{EM_SPACE.repeat(indent) + children}</Text>
);
/**
 * Each point is its own key, so the same sentence may not stand twice in one list.
 */
const Points = ({ points }: { points: readonly string[] }) =>
  points.map((point) => (
    <View key={point} style={styles.point}>
      <View style={styles.dot} />
      <Text style={[styles.text, styles.pointText]}>{point}</Text>
    </View>
  ));

/** The patient's informed consent, which the doctor gives for the patient. */
export default function EDAgreement() {
  useTheme();
  const dispatch = useDispatch();
  // The flag is set before the page closes. Going back by the other button dispatches nothing, so
  // a consent given on an earlier visit stays given.
  const accept = () => {
    dispatch(updateAgree(true));
    goBack();
  };
  // The three lists and the introduction are mapped below; the single sentences are read from
  // consentText where they are shown.
  const { introduction, purposes, information, disclosure } = consentText;
  return (
    <View style={styles.page}>
      <CommonNavBar title="知情同意书" />
      <ScrollView contentContainerStyle={styles.content}>
        {introduction.map((paragraph) => (
          <Paragraph key={paragraph}>{paragraph}</Paragraph>
        ))}
        <Points points={purposes} />
        <Paragraph indent={1}>{consentText.informationLead}</Paragraph>
        <Points points={information} />
        <Paragraph indent={1}>{consentText.disclosureLead}</Paragraph>
        <Points points={disclosure} />
        <Paragraph>{consentText.fees}</Paragraph>
        <View style={styles.box}>
          <Text style={styles.boxTitle}>患者声明</Text>
          <Paragraph>{consentText.declaration}</Paragraph>
          <View style={styles.buttons}>
            <CommonButton testID="ed_decline" buttonTheme={BUTTON_THEME.default} onPress={goBack}>
              返回
            </CommonButton>
            <CommonButton testID="ed_accept" onPress={accept}>
              同意协议
            </CommonButton>
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  content: { padding: 20, paddingBottom: 40 },
  text: { fontSize: 15, lineHeight: 25, color: '$fontColor2' },
  paragraph: { marginBottom: 12 },
  point: { flexDirection: 'row', marginBottom: 8, paddingLeft: 20 },
  dot: { width: 5, height: 5, marginTop: 10, marginRight: 10, borderRadius: 2.5, backgroundColor: '$themeColor' },
  pointText: { flex: 1 },
  box: { marginTop: 8, padding: 16, borderWidth: 1, borderRadius: 12, borderColor: '$borderColor2' },
  boxTitle: { marginBottom: 8, ...FontStyles.style.bold, fontSize: 16, lineHeight: 24, color: '$fontColor' },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 4 },
});
