/*
 * Shows one entry of a pain diary as a list of titled rows. The entry is fetched by `pLogId`, and
 * `LogItems` turns its fields into pairs of title and content in the language of the screen.
 * Content may be a text, a list of texts or missing, and `PainLogDetailItem` brings these to one
 * form. The place of the pain is handled apart, since its row can be left out altogether.
 */
import { ScrollView, Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { LoadedPage } from '../../components/LoadedPage/LoadedPage';
import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { api } from '../../services/api';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage, type NameByLanguage } from '../../services/translations/byLanguage';
import type { PainLogRecord } from '../../state/patientCare/painLog';
import { createStyles } from '../../theme/styleSheet';

/**
 * Stands before the patient's own words. In Chinese, "头晕" under "Other" becomes "其他：头晕"; for
 * symptoms, which pass an empty `colon`, it becomes "其他头晕". With no words given, only the label
 * and the colon remain.
 */
const OTHER = { en: 'others', zh: '其他' };

function PainLogDetailItem({ title, content }: { title: string; content?: string | readonly string[] }) {
  // Makes a list of any content and drops empty texts: "" and undefined both end as `[]`, and
  // `['a', '']` as `['a']`. An empty list brings up the text for an unfilled field, so the row
  // never stands without content.
  const texts = (typeof content === 'string' ? [content] : (content ?? [])).filter(Boolean);
  // A patient who has ticked no medicine may still have taken one.
  return (
    <View style={styles.item}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.texts}>
        {texts.map((text, index) => (
          <Text key={index} style={styles.text}>
            {text}
          </Text>
        ))}
        {!texts.length && <Text style={[styles.text, styles.unknown]}>{strings('userInfo.unfilled')}</Text>}
      </View>
    </View>
  );
}

/** Where it hurt; a log can leave that open. */
function PainLocationItem({ PainSites, HeadPainSites }: PainLogRecord) {
  const language = useLanguage();
  // Two missing lists leave the row out. An empty list is different: it passes this test, and the
  // row then appears as unfilled.
  if (!PainSites && !HeadPainSites) return null;
  // Joins both kinds of sites into one list, body before head. Returning `[]` from `flatMap`
  // leaves out a site without a name, where `map` would keep a gap.
  const sites = [...(PainSites ?? []), ...(HeadPainSites ?? [])].flatMap(({ BodyMap, HeadMap }) => {
    const site = BodyMap ?? HeadMap;
    return site?.Name ? [inEitherLanguage(site, language)] : [];
  });
  return <PainLogDetailItem title={strings('patient.pain_location')} content={sites} />;
}

/** The labels chosen, with the patient's own words in place of "Other". */
const withOtherText = (
  labels: NameByLanguage[] | undefined,
  text: string | null | undefined,
  language: Language,
  colon = '：',
) =>
  labels?.map((label) =>
    label.en === 'Other' ? `${OTHER[language]}${colon}${text ?? ''}` : inEitherLanguage(label, language),
  );

/**
 * Hours with one decimal place. Dividing by 6 gives tenths of an hour, which are rounded and then
 * divided by 10: 100 minutes give 16.67, then 17, then 1.7.
 */
const hours = (minutes: number) => Math.round(minutes / 6) / 10;

function LogItems({ log }: { log: PainLogRecord }) {
  useTheme();
  const language = useLanguage();
  // A missing list stays undefined, which the row shows as unfilled.
  const labels = (list?: NameByLanguage[]) => list?.map((label) => inEitherLanguage(label, language));
  const { OverallRating, ActivityLevel, TotalTimeMinute, Frequency } = log;
  // Any language other than Chinese gets the English text.
  const activity = language === 'zh' ? ActivityLevel?.DisplayText : ActivityLevel?.DisplayTextEn;
  // The order here is the order on the screen. `trim` removes the space that is left when a rating
  // or its text is missing, so a wholly empty pair becomes "" and shows as unfilled. `??` keeps an
  // overall rating of 0 visible, while `||` leaves out a 0 for the activity level. Time and
  // frequency show "/" when they are missing or 0, and so don't reach the unfilled text.
  const items: [title: string, content?: string | string[]][] = [
    [
      strings('patient.overall_pain_level'),
      `${OverallRating?.Rating ?? ''} ${OverallRating?.DisplayText ?? ''}`.trim(),
    ],
    [strings('patient.sessions'), labels(log.Sessions)],
    [
      strings('patient.total_time'),
      TotalTimeMinute ? `${hours(TotalTimeMinute)} ${strings('patient.hour_unit')}` : '/',
    ],
    [strings('patient.frequency'), Frequency ? `${Frequency} ${strings('common.seconds')}` : '/'],
    [strings('patient.symptom'), withOtherText(log.Symptoms, log.SymptomText, language, '')],
    [strings('patient.aura'), withOtherText(log.Auras, log.AuraText, language)],
    [strings('patient.triggers'), withOtherText(log.Triggers, log.TriggerText, language)],
    [
      strings('patient.concomitant_symptom'),
      withOtherText(log.ConcomitantSymptom, log.ConcomitantSymptomText, language),
    ],
    [strings('patient.activity_level'), `${ActivityLevel?.Rating || ''} ${activity ?? ''}`.trim()],
    [strings('patient.reliefs'), withOtherText(log.Relief, log.ReliefText, language)],
    [strings('patient.medications'), log.Medications?.map(({ Name }) => inEitherLanguage(Name, language))],
    [strings('patient.treatment_history'), withOtherText(log.Treatments, log.TreatmentText, language)],
    [strings('patient.moods'), withOtherText(log.Mood, log.MoodText, language)],
    [strings('patient.sleep_quality'), inEitherLanguage(log.Sleep, language)],
    [strings('patient.other'), log.Notes],
  ];
  // The index can serve as key because the rows are fixed in number and order; two rows with the
  // same translated title would clash if the title were the key.
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
      <PainLocationItem {...log} />
      {items.map(([title, content], index) => (
        <PainLogDetailItem key={index} title={title} content={content} />
      ))}
    </ScrollView>
  );
}

/** An entry of a patient's pain diary in full. */
export default function PainLogDetail({ pLogId }: { pLogId: string }) {
  const request = useApiRequest(() => api.getPainLogDetail({ pLogId }), pLogId);
  // The label with the date needs the loaded entry, so it stays undefined until `request.data` is
  // there.
  return (
    <LoadedPage
      title={strings('patient.myPatients')}
      titleLabel={request.data ? `${strings('patient.pain_logs')} ${request.data.DateBucket}` : undefined}
      request={request}
      renderPage={(log) => <LogItems log={log} />}
    />
  );
}

const styles = createStyles({
  list: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 40, backgroundColor: '$backgroundThirdColor' },
  item: { paddingVertical: 14, borderBottomWidth: 0.5, borderBottomColor: '$borderColor2' },
  title: { fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
  texts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 2, marginTop: 4 },
  text: { fontSize: 16, lineHeight: 24, color: '$fontColor2' },
  unknown: { color: '$grayDarkFont3' },
});
