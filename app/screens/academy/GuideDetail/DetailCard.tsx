import { Text, View } from 'react-native';
import { SubjectUserCard } from '../../../components/FeedDetail/SubjectUserCard';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { GuideDetail } from '../../../state/academy/guideSummary';
import { createStyles } from '../../../theme/styleSheet';
import { formatTime } from '../../../utils/datePatterns';

interface Props {
  guide: GuideDetail;
  language: Language;
  /** The signed-in member, who cannot follow himself. */
  userId?: string | null;
}

const openMember = (id: string) => openScene('friendDetail', { id });

function Labelled({ label, text }: { label: string; text: string }) {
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

/** What a guideline is, who presents it, and where to read on. */
export function DetailCard({ guide, language, userId }: Props) {
  useTheme();
  const { Title, Setter, Source, PublishDate, Content, SubjectUser, RelatedGuides } = guide;
  return (
    <>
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
      {Boolean(RelatedGuides?.length) && (
        <View style={[styles.card, styles.related]}>
          <Text accessibilityRole="header" style={styles.relatedTitle}>
            {strings('academy.readMore')}
          </Text>
          {RelatedGuides?.map(({ kqvId, Title: title }) => (
            <PressableOpacity
              key={kqvId}
              testID={`related_guide_${kqvId}`}
              accessibilityRole="link"
              style={styles.link}
              onPress={() => openScene('guideDetail', { GuideId: kqvId })}
            >
              <Text numberOfLines={2} style={styles.linkText}>
                {inEitherLanguage(title, language)}
              </Text>
            </PressableOpacity>
          ))}
        </View>
      )}
    </>
  );
}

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
