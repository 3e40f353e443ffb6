/*
 * Lays a bubble about the subscribe button over the whole page while the subscription is enabled
 * and its tip has not been seen. A tap reports the TagId through onHideSubscriptionTip. The bubble
 * leaves once the parent passes that id back in idInMySubscriptions; nothing is remembered here.
 */
import { Pressable, Text, useWindowDimensions, View } from 'react-native';
import { ifIphoneX, getStatusBarHeight } from '../../platform/screen';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { CustomAcademy } from '../../state/customAcademy/academyRecord';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  subscription?: CustomAcademy['Subscription'] | null;
  language: Language;
  /** The subscriptions whose tip the member has seen. */
  idInMySubscriptions: Record<string, true>;
  onHideSubscriptionTip: (subscriptionId: string) => void;
  fromTab?: boolean;
}

const BAR = 44;

/** Says once what the subscribe button is for. The next tap, wherever, takes it away. */
export function CustomeHeaderTips({ subscription, language, idInMySubscriptions, fromTab, ...props }: Props) {
  const { width } = useWindowDimensions();
  // The subscription may be null or undefined, as before the academy is read; Enabled is then
  // undefined and no tip shows. Without a DisplayText the bubble falls back to the general text.
  const { Enabled, TagId = '', DisplayText } = subscription ?? {};
  if (!Enabled || idInMySubscriptions[TagId]) return null;
  // Places the bubble below the header's button. Outside the tab, a status bar of 20 gives 20 + 44
  // + 80 = 144 at 375 wide, and 137 on a window narrower than 375.
  const top = fromTab ? ifIphoneX(75, 55) : getStatusBarHeight(true) + BAR + (width < 375 ? 73 : 80);
  return (
    <Pressable
      testID="academy_tip"
      accessibilityRole="button"
      style={styles.layer}
      onPress={() => props.onHideSubscriptionTip(TagId)}
    >
      <View style={[styles.bubble, { top, right: fromTab ? 5 : 16 }]}>
        <View style={styles.pointer} />
        <Text style={styles.text}>{inEitherLanguage(DisplayText, language) || strings('common.subscription_tip')}</Text>
      </View>
    </Pressable>
  );
}

/**
 * layer covers the page, so the tap that closes the tip does not reach what lies under it. The
 * pointer is a square turned by 45 degrees whose upper corner sticks out of the bubble.
 */
const styles = createStyles({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 2 },
  bubble: { position: 'absolute', width: 275, padding: 12, borderRadius: 6, backgroundColor: ThemeColors.theme },
  pointer: {
    position: 'absolute',
    top: -5,
    right: 28,
    width: 12,
    height: 12,
    borderRadius: 2,
    transform: [{ rotate: '45deg' }],
    backgroundColor: ThemeColors.theme,
  },
  text: { fontSize: 14, lineHeight: 20, color: ThemeColors.white },
});
