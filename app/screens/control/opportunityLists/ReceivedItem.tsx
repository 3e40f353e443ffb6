/*
 * Draws a received application as a card with two targets: the avatar leads to the applicant, the
 * rest of the card to the application. Between the applicant and the status row stands a band with
 * the opportunity's title, its small triangle pointing up at the avatar. The parent handles a
 * press on the card, while the avatar opens its scene from here. The applicant may be missing, and
 * the card is still drawn.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { CustomTabBarBadge } from '../../../components/Badge/CustomTabBarBadge';
import { UserDesc } from '../../../components/Connection/UserDesc';
import { Picture } from '../../../components/Picture/Picture';
import { TouchableHighlightEx } from '../../../components/Pressable/TouchableHighlightEx';
import { avatarOf, UserAvatar } from '../../../components/UserAvatar';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import type { Language } from '../../../services/constants/locale';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { Applicant, Application } from '../../../state/opportunity/application';
import { OpportunityPictures } from '../../../theme/opportunityPictures';
import { createStyles } from '../../../theme/styleSheet';
import { cardStyles } from './cardStyles';
import { OpportunityCardBottom } from './OpportunityCardBottom';

interface Props {
  item: Application;
  language: Language;
  onPressItem: (application: Application) => void;
}

/**
 * Does nothing for an applicant who is missing or has no MemberId, as there would be no id to open
 * the scene with.
 */
const openApplicant = (applicant: Applicant | undefined) => {
  // AvatarId comes after the spread, so the UserId takes its place even if the applicant has an
  // AvatarId of its own.
  if (applicant?.MemberId)
    openScene('friendDetail', { id: applicant.MemberId, user: { ...applicant, AvatarId: applicant.UserId } });
};

/** An application that somebody has sent to an opportunity of the member. */
export const ReceivedItem = memo(function ReceivedItem({ item, language, onPressItem }: Props) {
  // Lets a change of theme through to a memoized card whose props are the same.
  useTheme();
  // Applicant can be undefined, hence the optional access to its name. The title is taken as it
  // is, in one language, unlike the names.
  const { Applicant: applicant, OpportunityTitle } = item;
  return (
    <TouchableHighlightEx
      accessibilityLabel={inEitherLanguage(applicant?.DisplayName, language)}
      style={cardStyles.card}
      onPress={() => onPressItem(item)}
    >
      <View>
        <View style={styles.applicant}>
          <UserAvatar
            {...avatarOf(applicant)}
            avatarStyle={styles.avatar}
            onAvatarPress={() => openApplicant(applicant)}
          />
          <UserDesc data={applicant} language={language} numberOfLines={1} containerStyle={styles.texts} />
          <CustomTabBarBadge count={item.UnreadNum} containerStyle={styles.badge} />
        </View>
        <View style={styles.band}>
          <Picture source={OpportunityPictures.triangle} style={styles.pointer} />
          <Text numberOfLines={1} style={styles.title}>
            {OpportunityTitle}
          </Text>
        </View>
        <OpportunityCardBottom item={item} language={language} />
      </View>
    </TouchableHighlightEx>
  );
});

/**
 * The pointer is 6 high and starts at -6, so it sits exactly on the band's upper edge. Its middle
 * is at 36 from the card's side: 16 of margin, 14 of left and half of its 12. That is also the
 * middle of the avatar, 16 of padding plus half of 40, so these numbers have to change together.
 */
const styles = createStyles({
  applicant: { flexDirection: 'row', alignItems: 'center', padding: 16 },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  texts: { flex: 1, marginLeft: 12 },
  badge: { position: 'relative', top: 0, left: 0, marginLeft: 8 },
  band: {
    marginHorizontal: 16,
    paddingVertical: 9,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: '$backgroundColor',
  },
  pointer: { position: 'absolute', top: -6, left: 14, width: 12, height: 6 },
  title: { fontSize: 14, lineHeight: 20, color: '$fontColor2' },
});
