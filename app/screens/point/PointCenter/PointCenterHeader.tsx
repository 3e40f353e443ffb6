/*
 * Provides the two pressable parts at the top of the point centre: a picture that opens the gift
 * store and a gradient with the balance that opens its details. Both take the balance as a prop
 * and send it along with their analytics event, so the dash is sent while the balance is unknown.
 * Their sizes follow the window width and depend on each other, because the picture is laid over
 * the gradient.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Text, useWindowDimensions, View } from 'react-native';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { openScene } from '../../../navigations/navigation';
import { analytics } from '../../../services/analytics';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { NAV_BAR_HEIGHT } from '../../../theme/adaptStyles';
import { FontStyles } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';

/**
 * Exported because the screen paints the area behind an iOS pull in the first colour; the gradient
 * starts with it at the bottom left.
 */
export const HEADER_COLOURS = ['#5E74FE', '#86A0FF'] as const;

interface Props {
  /** A dash until they are known. */
  myPoints: number | string;
  language: Language;
}

/** Leads to where the points can be spent. */
export function GiftStoreButton({ myPoints, language }: Props) {
  const { width } = useWindowDimensions();
  // At a width of 375 this gives 232 by 169. The button and both pictures share it, so the second
  // picture covers the first exactly.
  const size = { width: Math.floor((width * 232) / 375), height: Math.floor((width * 169) / 375) };
  const open = () => {
    openScene('giftStore');
    analytics.onWrapperAttrEvent('tap_point_gift_store', `积分：${myPoints}`);
  };
  // Both pictures are looked up by language, so each needs an entry for every `Language`.
  return (
    <PressableOpacity
      testID="gift_store_button"
      accessibilityLabel={strings('point.giftStore')}
      style={[styles.store, size]}
      onPress={open}
    >
      <Picture source={Images.point.point_gift_store[language]} style={size} />
      <Picture source={Images.point.point_gift_store_gif[language]} style={[styles.sparkle, size]} />
    </PressableOpacity>
  );
}

/** The balance, and the way to what it is made of. */
export function PointCenterHeader({ myPoints }: Pick<Props, 'myPoints'>) {
  const { width } = useWindowDimensions();
  const open = () => {
    openScene('orderDetailList');
    analytics.onWrapperAttrEvent('tap_point_detail', `积分：${myPoints}`);
  };
  // The height is the store picture's scaled 169 plus the navigation bar. As that picture starts
  // `NAV_BAR_HEIGHT` from the top, both end at the same level, and a change to one 169 needs the
  // other changed too.
  return (
    <PressableOpacity testID="point_transactions" opacity={0.9} onPress={open}>
      <LinearGradient
        colors={HEADER_COLOURS}
        start={{ x: 0, y: 1 }}
        end={{ x: 1, y: 0 }}
        style={[styles.header, { height: Math.floor((width * 169) / 375) + NAV_BAR_HEIGHT }]}
      >
        <Text testID="point_balance" style={styles.balance}>
          {myPoints}
        </Text>
        <View style={styles.detail}>
          <Text style={styles.detailText}>{strings('point.detail')}</Text>
          <Picture source={Images.arrow.right_arrow_white} style={styles.arrow} />
        </View>
      </LinearGradient>
    </PressableOpacity>
  );
}

/**
 * The store button is rendered before the header, so it needs `zIndex: 1`; without it the gradient
 * would cover it and take its presses.
 */
const styles = createStyles({
  store: { position: 'absolute', zIndex: 1, top: NAV_BAR_HEIGHT, right: 0 },
  sparkle: { position: 'absolute' },
  header: { justifyContent: 'center', paddingTop: NAV_BAR_HEIGHT, paddingBottom: 16, paddingHorizontal: 20 },
  balance: {
    alignSelf: 'flex-start',
    ...FontStyles.style.bold,
    fontSize: 40,
    lineHeight: 48,
    color: ThemeColors.white,
  },
  detail: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  detailText: { fontSize: 14, lineHeight: 20, color: ThemeColors.white },
  arrow: { width: 12, height: 12, marginLeft: 4 },
});
