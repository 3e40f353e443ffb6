/*
 * Loads one medicine by its id and shows an introduction block followed by titled sections. A
 * reply without name, introduction or any filled section becomes null before it reaches the page,
 * and everything else is drawn by Instructions. The check and the drawing both use sectionsOf, so
 * they agree on which fields count as filled.
 */
import { Fragment } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { EmptyWithoutButton } from '../../components/Empty/EmptyWithoutButton';
import { LoadedPage } from '../../components/LoadedPage/LoadedPage';
import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { HtmlWebView } from '../../components/WebView/HtmlWebView';
import { api } from '../../services/api';
import { WEBVIEW_TYPE } from '../../services/constants/content';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import {
  MEDICINE_HTML_FIELD,
  MEDICINE_INSTRUCTIONS_MAP,
  MEDICINE_REFERENCE,
} from '../../state/medicine/medicineConstants';
import type { MedicineInfo } from '../../state/medicine/medicineRecords';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';

type Section = keyof typeof MEDICINE_INSTRUCTIONS_MAP;
/**
 * Object.entries types its keys as plain strings, and the cast turns them back into field names so
 * that medicine[field] type-checks. The sections appear on the page in the order of this array.
 */
const SECTIONS = Object.entries(MEDICINE_INSTRUCTIONS_MAP) as [Section, string][];

/**
 * A field that is missing or an empty string is falsy and drops out here, so it gets neither a
 * heading nor a body.
 */
const sectionsOf = (medicine: MedicineInfo) => SECTIONS.filter(([field]) => medicine[field]);
/**
 * A name alone is enough. A reply with only Name passes this test, and Instructions then shows its
 * empty state.
 */
const isKnown = (medicine: MedicineInfo) =>
  Boolean(medicine.Name || medicine.Introduction) || sectionsOf(medicine).length > 0;

/** What the library says of one medicine. It is written in Chinese. */
export default function MedicineDetail({ mId, title }: { mId: string; title?: string }) {
  // An empty response counts as none: the page would look as if nothing were known of the medicine.
  const request = useApiRequest(async () => {
    const medicine = await api.getMedicineDetail({ mId });
    return isKnown(medicine) ? medicine : null;
  }, mId);
  // A title handed in wins over the loaded name, so it is available before the request has
  // answered.
  return (
    <LoadedPage
      title={title || inEitherLanguage(request.data?.Name, 'zh')}
      request={request}
      renderPage={(medicine) => <Instructions medicine={medicine} />}
    />
  );
}

function Instructions({ medicine }: { medicine: MedicineInfo }) {
  const { Name, Introduction } = medicine;
  const sections = sectionsOf(medicine);
  // Reached when only the name is known, since isKnown lets such a medicine through.
  if (!Introduction && !sections.length) return <EmptyWithoutButton />;
  // The name is drawn inside the introduction block, so a medicine with sections but no
  // Introduction has no name in the body. The English name gets a line of its own only if there is
  // a Chinese one as well.
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      {Introduction ? (
        <View style={styles.block}>
          {Name ? (
            <Text accessibilityRole="header" style={styles.name}>
              {inEitherLanguage(Name, 'zh')}
            </Text>
          ) : null}
          {Name?.zh && Name.en ? <Text style={styles.englishName}>{Name.en}</Text> : null}
          <Text style={[styles.text, styles.introduction]}>{Introduction}</Text>
        </View>
      ) : null}
      {sections.length > 0 && (
        // The texts are there to be read: nothing in them leads away.
        <View style={[styles.block, styles.sections]}>
          {sections.map(([field, heading]) => {
            const isReference = field === MEDICINE_REFERENCE;
            // The operator `in` looks at the keys of MEDICINE_HTML_FIELD, whatever their values
            // are. A field found there goes to a web view that starts at a height of 200, and the
            // others are plain text.
            return (
              <Fragment key={field}>
                <Text accessibilityRole="header" style={[styles.heading, isReference && styles.referenceHeading]}>
                  {heading}
                </Text>
                {field in MEDICINE_HTML_FIELD ? (
                  <HtmlWebView type={WEBVIEW_TYPE.MEDICINE} htmlContent={medicine[field]} initHeight={200} />
                ) : (
                  <Text style={isReference ? styles.reference : styles.text}>{medicine[field]}</Text>
                )}
              </Fragment>
            );
          })}
        </View>
      )}
    </ScrollView>
  );
}

/**
 * With pointerEvents set to none, touches pass through the sections to the scroll view, so the
 * page still scrolls while links in the web views cannot be pressed. In the style arrays the later
 * entry wins: sections sets the paddingTop of block from 16 to 0, and the marginTop of the first
 * heading makes the gap instead.
 */
const styles = createStyles({
  page: { paddingBottom: 32 },
  block: { paddingTop: 16, paddingBottom: 20, paddingHorizontal: 16, backgroundColor: '$whiteAndDark2' },
  name: { ...FontStyles.style.bold, fontSize: 20, lineHeight: 28, color: '$fontColor' },
  englishName: { marginTop: 2, fontSize: 14, lineHeight: 20, color: '$grayDarkFont2' },
  introduction: { marginTop: 12 },
  sections: { marginTop: 8, paddingTop: 0, pointerEvents: 'none' },
  heading: {
    marginTop: 16,
    marginBottom: 8,
    marginLeft: -6,
    ...FontStyles.style.bold,
    fontSize: 16,
    lineHeight: 22,
    color: '$fontColor',
  },
  text: { fontSize: 14, lineHeight: 22, color: '$fontColor2' },
  referenceHeading: { marginLeft: 0, marginBottom: 4, fontSize: 12, lineHeight: 18, color: '$grayDarkFont2' },
  reference: { fontSize: 12, lineHeight: 18, color: '$grayDarkFont2' },
});
