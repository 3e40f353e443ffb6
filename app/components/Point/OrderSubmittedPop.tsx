import { setStringAsync } from 'expo-clipboard';
import { Text, useWindowDimensions } from 'react-native';
import { withModal } from '../../hoc/withModal';
import { getLanguage, strings } from '../../services/translations';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { showRootToast } from '../../utils/rootToast';
import { CommonButton } from '../button/CommonButton';
import { PopUpCard } from '../Overlay/PopUpCard';
import { Picture } from '../Picture/Picture';

const WIDEST = 350;

function Instructions({ onClose }: { onClose: () => void }) {
  const window = useWindowDimensions();
  const isChinese = getLanguage() === 'zh';
  const width = Math.min(window.width * 0.81, WIDEST);
  const copy = async () => {
    try {
      await setStringAsync(strings('common.halvora_wechat'));
      showRootToast(strings('common.copied'));
      onClose();
    } catch (error) {
      showRootToast((error as Error).message, true);
    }
  };
  return (
    <PopUpCard style={[styles.card, { width }]} onClose={onClose}>
      <Picture
        source={Images.point.point_order_submitted_bg}
        contentFit="cover"
        style={{ width, height: (width * 0.39) / 0.81 }}
      />
      <Text accessibilityRole="header" style={styles.title}>
        {strings('point.orderSubmitted')}
      </Text>
      <Text selectable style={[styles.text, isChinese && styles.centred]}>
        {strings('point.orderSubmittedDesc')}
        <Text style={!isChinese && styles.account}>{strings('point.orderSubmittedDesc2')}</Text>
        <Text style={isChinese && styles.account}>{strings('point.orderSubmittedDesc3')}</Text>
      </Text>
      <CommonButton
        testID="copy_wechat"
        containerStyle={[styles.button, isChinese && styles.shortButton]}
        onPress={() => void copy()}
      >
        {strings('common.copy')}
      </CommonButton>
    </PopUpCard>
  );
}

/** Tells the member how an ordered gift will arrive: by way of the assistant's WeChat account. */
export const OrderSubmittedPop = withModal(Instructions);

const styles = createStyles({
  card: { paddingTop: 0, paddingHorizontal: 0 },
  title: { marginTop: 20, fontSize: 18, lineHeight: 25, fontFamily: FontStyles.type.bold, color: '$fontColor2' },
  text: { width: '100%', marginVertical: 16, paddingHorizontal: 24, lineHeight: 20, color: '$fontColor2' },
  centred: { textAlign: 'center' },
  account: { textDecorationLine: 'underline', color: '$themeColor' },
  button: { flex: 0, width: 220, height: 36, borderRadius: 18 },
  shortButton: { width: 167 },
});
