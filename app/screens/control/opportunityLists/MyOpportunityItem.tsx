/*
 * Draws one posted opportunity as a pressable card, with its title, applicants, institution and
 * poster. The status decides the look: a draft gets lighter, grey text and the day it was created,
 * anything else the day it was published. The card keeps no state of its own and hands the whole
 * item back through onPressCard. It is memoized, so it is drawn again for new props or for a
 * change that comes through a hook.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { TouchableHighlightEx } from '../../../components/Pressable/TouchableHighlightEx';
import { avatarOf, UserAvatar } from '../../../components/UserAvatar';
import { useTheme } from '../../../context/ThemeManager';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { PostedOpportunity } from '../../../state/opportunity/opportunitySummary';
import { StatusType } from '../../../state/opportunity/opportunityTypes';
import { createStyles } from '../../../theme/styleSheet';
import { formatDay } from '../../../utils/datePatterns';
import { cardStyles } from './cardStyles';

interface Props {
  item: PostedOpportunity;
  language: Language;
  /**
   * Compared by memo like the other props: a function made anew on each render would have the card
   * drawn again each time.
   */
  onPressCard: (opportunity: PostedOpportunity) => void;
}

/**
 * Limits the pictures only, not the number beside them: 8 applicants give 5 avatars and the count
 * 8.
 */
const MOST_AVATARS = 5;

/** An opportunity that the member offers: how many have applied, and who posted it. */
export const MyOpportunityItem = memo(function MyOpportunityItem({ item, language, onPressCard }: Props) {
  // The result is not used. While the props stay equal memo skips the card, so a new theme can
  // reach it only through a hook such as this one.
  useTheme();
  const { Title, Applicants, Institution, DisplayName, CreatedDate, PublishDate } = item;
  // Without applicants, missing or empty, the whole row of avatars and count is left out.
  const applicants = Applicants ?? [];
  const isDraft = item.Status === StatusType.Draft;
  // False for a published opportunity, which React Native ignores in a style array. It stands last
  // in those arrays so that the weight and colour of a draft win over the text's own.
  const grey = isDraft && styles.draft;
  return (
    <TouchableHighlightEx accessibilityLabel={Title} style={cardStyles.card} onPress={() => onPressCard(item)}>
      <View>
        <View style={styles.head}>
          <View style={styles.bar} />
          <Text numberOfLines={2} style={[styles.title, grey]}>
            {Title}
          </Text>
          {applicants.length > 0 && (
            <View style={styles.applicants}>
              {applicants.slice(0, MOST_AVATARS).map((applicant) => (
                <UserAvatar key={applicant.UserId} {...avatarOf(applicant)} avatarStyle={styles.applicant} />
              ))}
              <Text style={[styles.count, grey]}>
                {applicants.length} {strings('control.applicantCount')}
              </Text>
            </View>
          )}
        </View>
        <Text numberOfLines={1} style={[styles.institution, grey]}>
          {`# ${inEitherLanguage(Institution?.Name, language)}`}
        </Text>
        <View style={styles.poster}>
          <UserAvatar {...avatarOf(item as Parameters<typeof avatarOf>[0])} avatarStyle={styles.avatar} />
          <Text numberOfLines={1} style={styles.name}>
            {inEitherLanguage(DisplayName, language)}
          </Text>
          <Text style={[styles.date, grey]}>{formatDay(isDraft ? CreatedDate : PublishDate, language)}</Text>
        </View>
      </View>
    </TouchableHighlightEx>
  );
});

/**
 * The bar lies outside the flow, level with the first line of the title: it starts at 20 and is 20
 * high, so its middle is at 30, and the title's first line has its middle at 16 of padding plus
 * half of 28, also 30. Changing the padding or the line height of the title means moving the bar
 * too. The avatars are round because each radius is half the width.
 */
const styles = createStyles({
  head: { paddingTop: 16, paddingHorizontal: 16 },
  bar: { position: 'absolute', top: 20, left: 0, width: 3, height: 20, backgroundColor: '#FE9137' },
  title: { fontSize: 20, lineHeight: 28, fontWeight: '500', color: '$fontColor' },
  draft: { fontWeight: '400', color: '$grayDarkFont3' },
  applicants: { flexDirection: 'row', alignItems: 'center', marginTop: 12 },
  applicant: { width: 25, height: 25, marginRight: 4, borderRadius: 12.5 },
  count: { marginLeft: 6, fontSize: 13, lineHeight: 18, color: '$commonDarkFont3' },
  institution: {
    marginTop: 12,
    paddingHorizontal: 16,
    paddingBottom: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    fontSize: 13,
    lineHeight: 18,
    color: '$commonDarkFont3',
  },
  poster: { flexDirection: 'row', alignItems: 'center', paddingVertical: 10, paddingHorizontal: 16 },
  avatar: { width: 30, height: 30, borderRadius: 15 },
  name: { flex: 1, marginHorizontal: 10, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  date: { fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
});
