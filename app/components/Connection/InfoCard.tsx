/*
 * Draws a member with avatar and texts, in one of two layouts. Users of a customer's institution
 * see name and position; others see the fuller UserDesc, with a friend icon if asked for. The
 * session decides this for all cards alike, and it is read during rendering without a hook, so a
 * change there does not redraw a card by itself. The content is then wrapped in a touchable or,
 * with pressDisabled, in a plain view.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { session } from '../../services/session';
import type { MemberSummary } from '../../state/connection/memberSummary';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { TouchableHighlightEx } from '../Pressable/TouchableHighlightEx';
import { UserAvatar } from '../UserAvatar';
import { ColleaguesDescInfo } from './ColleaguesDescInfo';
import { UserDesc } from './UserDesc';
import { UserName } from './UserName';

type Member = Partial<MemberSummary>;

interface Props<Row> {
  data?: Row;
  language: Language;
  /** Says that the member is a friend already. */
  hasFriendIcon?: boolean;
  /**
   * Reaches UserDesc only; the colleague layout does not use it.
   */
  numberOfLines?: number;
  /**
   * To be set when a surrounding row handles the press, as in FollowCard and the swiping form of
   * ContactListCard.
   */
  pressDisabled?: boolean;
  onPress?: (member: Row) => void;
  touchContainerStyle?: StyleProp<ViewStyle>;
  customerStyle?: StyleProp<ViewStyle>;
  descContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * One shared object, so that a card without data gets the same reference on each render. It must
 * not be written to.
 */
const NOBODY = {};

/**
 * Without data the card is still drawn, with empty fields, and onPress would receive the empty
 * object.
 */
function Card<Row extends Member>({ data = NOBODY as Row, language, onPress, pressDisabled, ...props }: Props<Row>) {
  useTheme();
  // In the institution of a customer everybody is a colleague.
  const isColleague = session.auth.groupClassification === 'Customer';
  // Built once for both layouts. An empty AvatarId falls back to UserId just as a missing one
  // does, which is why this is not a nullish check. The status is withheld from colleagues.
  const avatar = (
    <UserAvatar
      avatar={data.AvatarId || data.UserId}
      avatarVersion={data.AvatarVersion}
      type={data.UserType}
      userStatus={isColleague ? undefined : data.UserStatus}
      avatarStyle={styles.avatar}
    />
  );
  const content = isColleague ? (
    <View style={[styles.colleague, props.customerStyle]}>
      {avatar}
      <View style={[styles.colleagueTexts, props.descContainerStyle]}>
        <UserName data={data} language={language} />
        <ColleaguesDescInfo data={data} language={language} />
      </View>
    </View>
  ) : (
    <View style={[styles.member, props.customerStyle]}>
      <View>
        {avatar}
        {props.hasFriendIcon && <Picture source={Images.contact.friend} style={styles.friend} />}
      </View>
      <UserDesc
        data={data}
        language={language}
        numberOfLines={props.numberOfLines}
        hasFriendIcon={props.hasFriendIcon}
        containerStyle={[styles.texts, props.descContainerStyle]}
      />
    </View>
  );
  // The caller's style comes last and wins, which lets a row replace the background with a
  // transparent one.
  const style = [styles.card, props.touchContainerStyle];
  // A disabled button would take the taps from the row around it.
  return pressDisabled ? (
    <View style={style}>{content}</View>
  ) : (
    <TouchableHighlightEx style={style} onPress={() => onPress?.(data)}>
      {content}
    </TouchableHighlightEx>
  );
}

/** A member as every list of people shows one. */
export const InfoCard = memo(Card) as typeof Card;

/**
 * The text margins here are defaults: descContainerStyle follows them, and the list rows use it to
 * set top and bottom to 0 and centre the texts. ContactListCard's dividing line counts on the
 * avatar's width of 50 and the left margin of 15.
 */
const styles = createStyles({
  card: { backgroundColor: '$backgroundThirdColor' },
  avatar: { width: 50, height: 50, borderRadius: 25 },
  friend: { position: 'absolute', top: 0, right: 0, width: 12, height: 12 },
  member: { flexDirection: 'row' },
  texts: { flex: 1, marginTop: 2, marginRight: 24, marginBottom: 15, marginLeft: 15 },
  colleague: { flexDirection: 'row', alignItems: 'center', paddingBottom: 12 },
  colleagueTexts: { flex: 1, marginRight: 12, marginLeft: 15 },
});
