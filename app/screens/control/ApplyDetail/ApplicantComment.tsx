/*
 * Draws one row of the comment thread: a picture at the left, then a name, the age of the comment
 * and its text. A single flag, worked out on each render, settles whether the row speaks for a
 * person or for the institution, and both the picture and the name follow it, so the two cannot
 * disagree. A comment with a status gets a tinted bubble and, where the table knows the status, a
 * few words before its text; a plain comment gets a thin line below it instead.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { InstitutionLogo } from '../../../components/InstitutionLogo';
import { Picture } from '../../../components/Picture/Picture';
import { avatarOf, UserAvatar } from '../../../components/UserAvatar';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { ApplicationComment } from '../../../state/opportunity/application';
import { FontStyles } from '../../../theme/fonts';
import { OpportunityPictures } from '../../../theme/opportunityPictures';
import { createStyles } from '../../../theme/styleSheet';
import { timeAgo } from '../../../utils/dates';

interface Props {
  item: ApplicationComment;
  /**
   * Left out counts as the applicant's side, the one that sees the institution's logo and name.
   */
  IAmRep?: boolean;
  language: Language;
}

/** What stands before a comment that tells of a decision. */
const commentStatus: Record<string, () => string> = {
  // Functions and not ready strings, so the words are looked up when a row is drawn and not once
  // when the module loads. A status that has no entry here adds no words, but its comment still
  // gets the bubble and the decision colour.
  OfferMade: () => strings('feeds.offerMade'),
  RepDeclined: () => strings('feeds.repDeclined'),
  OfferDeclined: () => strings('feeds.offerDeclined'),
};

/** One comment on an application. The applicant sees the institution in place of its people. */
export const ApplicantComment = memo(function ApplicantComment({ item, IAmRep, language }: Props) {
  // The memo skips a render while the three props stay the same, so a change of theme has to reach
  // the row through this hook and not through its parent.
  useTheme();
  // The comment's Text is renamed because Text is already the React Native component used below.
  const { Text: text, EntityStatus, Institution, MemberId, CreatedDate } = item;
  // For a rep everybody is a person, and applicants see their own comments under their own name.
  // With IAmRep unset, IsApplicant false and an Institution present this is false, so the logo
  // shows. The last test covers a comment without an institution, and it is also what lets the
  // other branches read Institution.Id and Institution.Name without a check.
  const isPerson = IAmRep || item.IsApplicant || !Institution;
  return (
    <View style={styles.row}>
      {isPerson ? (
        <UserAvatar
          {...avatarOf(item)}
          avatarStyle={styles.avatar}
          onAvatarPress={() => MemberId && openScene('friendDetail', { id: MemberId })}
        />
      ) : (
        <InstitutionLogo
          id={Institution.Id}
          logoFilename={Institution.LogoFilename}
          logoVersion={Institution.LogoVersion}
          logoStyle={styles.logo}
        />
      )}
      <View style={styles.texts}>
        <View style={styles.line}>
          {IAmRep && item.IsRep && <Picture source={OpportunityPictures.representative} style={styles.badge} />}
          <Text numberOfLines={1} style={styles.name}>
            {inEitherLanguage(isPerson ? item.DisplayName : Institution.Name, language)}
          </Text>
        </View>
        <Text style={styles.time}>{timeAgo(CreatedDate, language)}</Text>
        <View style={EntityStatus ? styles.bubble : styles.plain}>
          <Text selectable style={[styles.text, EntityStatus && styles.decision]}>
            {EntityStatus && commentStatus[EntityStatus]?.()}
            {text}
          </Text>
        </View>
      </View>
    </View>
  );
});

/**
 * The plain text has its right space as padding, so that its bottom line runs on to the edge; the
 * bubble has it as a margin, so that its background stops 16 short of the edge.
 */
const styles = createStyles({
  row: { flexDirection: 'row', paddingTop: 16, paddingLeft: 16 },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  logo: { width: 40, height: 40, borderRadius: 3 },
  texts: { flex: 1, marginLeft: 12 },
  line: { flexDirection: 'row', alignItems: 'center', paddingRight: 16 },
  badge: { width: 14, height: 14, marginRight: 4 },
  name: { ...FontStyles.style.bold, flexShrink: 1, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  time: { fontSize: 12, lineHeight: 18, color: '$grayDarkFont3' },
  plain: {
    marginTop: 8,
    paddingRight: 16,
    paddingBottom: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  bubble: {
    marginTop: 8,
    marginRight: 16,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: 'rgba(7, 191, 227, 0.1)',
  },
  text: { fontSize: 15, lineHeight: 22, color: '$fontColor2' },
  decision: { color: '$themeColor' },
});
