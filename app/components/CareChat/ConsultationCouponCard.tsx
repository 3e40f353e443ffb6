/*
 * Draws a coupon in the chat as a card with a heading, a line naming the doctor and a footer with
 * the last day. One flag, worked out on each render from the message and the server time, drives
 * the picture, the ground colours, the greyed texts and the badge in the footer. Nothing here sets
 * a timer, so a coupon that runs out while it is on screen changes its look at the next render.
 */
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { serverTime } from '../../services/api/http';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { CareChatMessage } from '../../state/patientMessages/careChat';
import { COUPON_STATUS_THEME } from '../../state/patientCare/patientCareConstants';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { formatTime } from '../../utils/datePatterns';
import type { CardProps } from '../Chat/rowProps';
import { Picture } from '../Picture/Picture';
import { CareCard, CardGround } from './CareCard';

/** A coupon that is still being sent has no last day yet. */
const isUsable = ({ preView, Count, EndDate = 0 }: CareChatMessage, now = serverTime()) =>
  preView || (Boolean(Count) && EndDate > now);

/** The reduced price and the coupon's name, followed by the number of coupons when there are several. */
function couponHeading(
  { Value, text = Value ? '元图文咨询卡' : '免费图文咨询卡', Count = 0 }: CareChatMessage,
  language: 'en' | 'zh',
) {
  // `Value` stands before `text` in the parameter pattern because the default of `text` reads it.
  // With `Value` 20, no `text` and `Count` 3, the name starts with 20 and the number 3 and the
  // counting word follow it. A `Value` of 0 prints no number and picks the free name.
  const name = `${Value || ''}${inEitherLanguage(text, language)}`;
  return Count > 1 ? `${name}${Count}${strings('chronicPain.zhang')}` : name;
}

/** A voucher for one consultation at a lower price. The patient's side is Chinese. */
export function ConsultationCouponCard(props: CardProps) {
  useTheme();
  const { currentMessage, language } = props;
  const { user, EndDate, Count } = currentMessage;
  // A preview counts as usable even without an `EndDate`. Otherwise the coupon needs a `Count`
  // above zero and an `EndDate` strictly later than now; a missing `EndDate` becomes 0 and fails.
  const usable = isUsable(currentMessage);
  const { picture, colors } = COUPON_STATUS_THEME[usable ? 'Active' : 'Disabled'];
  // It is `false` for a usable coupon, which React Native skips in a style array. It stands last
  // in those arrays so that its colour wins.
  const muted = !usable && styles.muted;
  // `Count` decides the badge of an unusable coupon: with coupons left it has expired, with 0 or
  // no count it has been used.
  return (
    <CareCard {...props}>
      <CardGround colors={colors} style={styles.ground}>
        <Picture source={picture} style={styles.picture} />
        <Text numberOfLines={1} style={[styles.heading, muted]}>
          {couponHeading(currentMessage, language)}
        </Text>
        <Text numberOfLines={2} style={[styles.doctor, muted]}>
          {`仅限${inEitherLanguage(user?.displayName, language)}医生可用`}
        </Text>
      </CardGround>
      <View style={styles.footer}>
        <Text style={[styles.date, muted]}>{EndDate ? `有效期至：${formatTime(EndDate, 'yyyy-MM-dd')}` : ''}</Text>
        {!usable && (
          <View style={styles.status}>
            <Picture source={Images.chat.icon_expire} style={styles.icon} />
            <Text style={[styles.date, styles.muted]}>{Count ? '已过期' : '已使用'}</Text>
          </View>
        )}
      </View>
    </CareCard>
  );
}

const styles = createStyles({
  ground: { minHeight: 84, paddingHorizontal: 14, paddingVertical: 14 },
  picture: { position: 'absolute', right: 0, bottom: 0, width: 64, height: 64 },
  heading: { marginRight: 40, fontSize: 17, lineHeight: 24, fontWeight: '500', color: '$fontColor' },
  doctor: { marginTop: 6, marginRight: 56, fontSize: 13, lineHeight: 18, color: '$fontColor2' },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 38,
    paddingHorizontal: 14,
  },
  date: { fontSize: 12, lineHeight: 17, color: '$fontColor2' },
  status: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 14, height: 14 },
  muted: { color: '$grayDarkFont3' },
});
