/*
 * Draws one expert: the avatar, a ribbon with the title, the name with the position, and the
 * affiliation. The texts are picked for the shown language, partly by firstOf, which weighs a
 * plain string against a text by language. A press counts the tap and then opens the expert's feed
 * item, if there is one for that language. The caller's style comes last and can thus replace the
 * measures set here.
 */
import { type StyleProp, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { UserAvatar } from '../../../components/UserAvatar';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import type { Language } from '../../../services/constants/locale';
import { inEitherLanguage, type NameByLanguage } from '../../../services/translations/byLanguage';
import type { AcademyExpert } from '../../../state/customAcademy/academyRecord';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { type CardProps, cardStyles, countTap } from './cardProps';

/** Prefers a text in the shown language to a plain one, which is the same in every language. */
const firstOf = (one: NameByLanguage | string | undefined, other: NameByLanguage | undefined, language: Language) =>
  typeof one === 'string' ? other?.[language] || one : one?.[language] || other?.[language];

/**
 * Foreign experts are described by their degree, the others by their Position. A degree of 'MD'
 * with a second one of { zh: 'X' } gives 'X' in Chinese and 'MD' in English. With nothing for the
 * language the result is an empty text.
 */
const positionOf = ({ Foreigner, MainDegree, MainDegree2, Position }: AcademyExpert, language: Language) => {
  if (!Foreigner) return inEitherLanguage(Position, language);
  return firstOf(MainDegree, MainDegree2, language) ?? '';
};

/** A member of an academy's committee. */
export function AcademyExpertCard({ style, ...props }: CardProps<AcademyExpert> & { style?: StyleProp<ViewStyle> }) {
  useTheme();
  const { width } = useWindowDimensions();
  // style has been taken out of props, so countTap gets the card's data without its layout.
  const { item, index, language, testID } = props;
  const { committee_member_left, committee_member_right } = Images.academy;
  const name = inEitherLanguage(item.DisplayName, language);
  const position = positionOf(item, language);
  // The tap is counted before the item is looked up, so a press on an expert without a feed item
  // counts too, though it opens nothing.
  const open = () => {
    countTap(props, name);
    // A plain id serves for every language unless FeedItemId2 has one for the shown language. If
    // both are kept by language and neither has it, the id is undefined.
    const FeedItemId = firstOf(item.FeedItemId, item.FeedItemId2, language);
    if (FeedItemId) openScene('feedItemDetail', { FeedItemId });
  };
  // Chinese puts name and position on one line, joined by a bar; filter drops an empty part, so no
  // bar is left dangling. Other languages give each a line of its own.
  return (
    <PressableOpacity
      testID={`${testID}_${index}`}
      accessibilityLabel={name}
      style={[cardStyles.card, cardStyles.inStrip, styles.card, { width: Math.floor(0.48 * width) }, style]}
      onPress={open}
    >
      <View style={styles.raised}>
        <UserAvatar
          avatar={item.UserId}
          avatarVersion={item.AvatarVersion}
          userStatus={item.UserStatus}
          avatarStyle={styles.avatar}
        />
      </View>
      <View style={styles.ribbon}>
        <Picture source={committee_member_left} contentFit="fill" style={styles.ribbonEnd} />
        <View style={styles.ribbonMiddle}>
          <Text numberOfLines={1} style={[styles.honour, language === 'en' && styles.italic]}>
            {inEitherLanguage(item.Title, language)}
          </Text>
        </View>
        <Picture source={committee_member_right} contentFit="fill" style={styles.ribbonEnd} />
      </View>
      {language === 'zh' ? (
        <Text numberOfLines={1} style={styles.name}>
          {[name, position].filter(Boolean).join(' | ')}
        </Text>
      ) : (
        <>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text numberOfLines={1} style={styles.line}>
            {position}
          </Text>
        </>
      )}
      <Text numberOfLines={1} style={styles.line}>
        {inEitherLanguage(item.Affiliation?.Name, language)}
      </Text>
    </PressableOpacity>
  );
}

/**
 * The avatar is pulled up by 19 and sticks out above the card, while the card's own top margin of
 * 19 keeps that space free; change the two together. In the ribbon only the middle shrinks, so a
 * long title is cut off there and the ends keep their width.
 */
const styles = createStyles({
  card: { alignItems: 'center', height: 126, marginTop: 19, paddingHorizontal: 8 },
  raised: { marginTop: -19 },
  avatar: { width: 50, height: 50, borderRadius: 25 },
  ribbon: { flexDirection: 'row', maxWidth: '100%', height: 24, marginTop: 3, marginBottom: 2 },
  ribbonEnd: { width: 16, height: 24 },
  // The middle of the ribbon, as wide as its text.
  ribbonMiddle: { flexShrink: 1, height: 19, paddingHorizontal: 2, backgroundColor: '#FFE3A3' },
  honour: { fontSize: 11, lineHeight: 19, textAlign: 'center', color: '#7A4E00' },
  italic: { fontStyle: 'italic' },
  name: { fontSize: 14, lineHeight: 19, fontWeight: '500', color: '$fontColor2' },
  line: { fontSize: 12, lineHeight: 16, textAlign: 'center', color: '$grayDarkFont2' },
});
