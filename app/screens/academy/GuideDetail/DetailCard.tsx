/*
 * Lays out the text of a guideline and, below it, links to related ones. DetailCard splits its
 * guide in two: the content card gets all the props, the lower card only the related guidelines
 * and the language, and it is left out when there are none. Texts that exist in two languages pass
 * through inEitherLanguage before they reach Labelled, which drops entries that have no text.
 * Nothing is loaded or stored here; presses leave through openScene.
 */
import { Text, View } from 'react-native';
import { SubjectUserCard } from '../../../components/FeedDetail/SubjectUserCard';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { GuideDetail, GuideSummary } from '../../../state/academy/guideSummary';
import { createStyles } from '../../../theme/styleSheet';
import { formatTime } from '../../../utils/datePatterns';

interface Props {
  guide: GuideDetail;
  /**
   * Picks between the two versions of title, author, source and introduction, and is handed on to
   * the expert's card as well.
   */
  language: Language;
  /** The signed-in member, who cannot follow himself. */
  userId?: string | null;
}

/**
 * Both openers stand outside the components, so the cards get the same function on every render.
 */
const openMember = (id: string) => openScene('friendDetail', { id });
/**
 * The kqvId of a related guideline becomes the GuideId of the detail scene.
 */
const openNewGuide = (GuideId: string) => openScene('guideDetail', { GuideId });

function Labelled({ label, text }: { label: string; text: string }) {
  // An empty text removes the label too, so the card has no heading without a value below it.
  // Callers can therefore pass optional fields without checking them first.
  if (!text) return null;
  return (
    <View style={styles.entry}>
      <Text style={styles.label}>{label}</Text>
      <Text selectable style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

/** What a guideline is, and who presents it. */
function GuideDetailCardContent({ guide, language, userId }: Props) {
  // The order of the entries below is the order on screen. The expert sits between the date and
  // the introduction, and appears only when SubjectUser carries a MemberId, because the card is
  // given nothing but that id to identify the member.
  const { Title, Setter, Source, PublishDate, Content, SubjectUser } = guide;
  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        {inEitherLanguage(Title, language)}
      </Text>
      <Labelled label={strings('academy.author')} text={inEitherLanguage(Setter, language)} />
      <Labelled label={strings('academy.origin')} text={inEitherLanguage(Source, language)} />
      <Labelled label={strings('academy.published')} text={formatTime(PublishDate, 'yyyy-MM-dd')} />
      {SubjectUser?.MemberId && (
        <SubjectUserCard
          showKolInfo
          memberId={SubjectUser.MemberId}
          language={language}
          myUserId={userId}
          containerStyle={styles.expert}
          onPressSubjectUser={openMember}
        />
      )}
      <Labelled label={strings('academy.introduction')} text={inEitherLanguage(Content, language)} />
    </View>
  );
}

/**
 * The row knows nothing of scenes: it reports its kqvId through onPress, and the parent decides
 * what opens.
 */
interface RelatedGuideProps {
  item: GuideSummary;
  language: Language;
  onPress: (GuideId: string) => void;
}

/**
 * The kqvId serves as testID here and as key in the list, so it has to be unique among the related
 * guidelines.
 */
const RelatedGuideItem = ({ item, language, onPress }: RelatedGuideProps) => (
  <PressableOpacity
    testID={`related_guide_${item.kqvId}`}
    accessibilityRole="link"
    style={styles.link}
    onPress={() => onPress(item.kqvId)}
  >
    <Text numberOfLines={2} style={styles.linkText}>
      {inEitherLanguage(item.Title, language)}
    </Text>
  </PressableOpacity>
);

/** Where to read on. */
const GuideDetailCardBottom = ({ relatedGuides, language }: { relatedGuides: GuideSummary[]; language: Language }) => (
  <View style={[styles.card, styles.related]}>
    <Text accessibilityRole="header" style={styles.relatedTitle}>
      {strings('academy.readMore')}
    </Text>
    {relatedGuides.map((item) => (
      <RelatedGuideItem key={item.kqvId} item={item} language={language} onPress={openNewGuide} />
    ))}
  </View>
);

export function DetailCard(props: Props) {
  useTheme();
  // The default steps in for undefined, not for null, so the list has to be an array or absent.
  // The comparison with 0 below matters as well: a bare length of 0 would be rendered as a text
  // outside a Text, which React Native rejects.
  const { RelatedGuides = [] } = props.guide;
  return (
    <>
      <GuideDetailCardContent {...props} />
      {RelatedGuides.length > 0 && <GuideDetailCardBottom relatedGuides={RelatedGuides} language={props.language} />}
    </>
  );
}

/**
 * The negative right margin of expert cancels the card's horizontal padding of 16, so that block
 * reaches the right edge while its left side stays in line with the other entries.
 */
const styles = createStyles({
  card: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 24, backgroundColor: '$backgroundThirdColor' },
  title: { fontSize: 20, lineHeight: 28, fontWeight: '500', color: '$fontColor2' },
  entry: { marginTop: 18 },
  label: { fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
  text: { marginTop: 4, fontSize: 15, lineHeight: 24, color: '$fontColor2' },
  expert: { marginTop: 8, marginRight: -16, paddingLeft: 0, paddingBottom: 0 },
  related: { marginTop: '$grid' },
  link: { justifyContent: 'center', minHeight: 44 },
  linkText: { fontSize: 15, lineHeight: 21, textDecorationLine: 'underline', color: '$commonDarkFont' },
  relatedTitle: { marginBottom: 8, fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$fontColor2' },
});
