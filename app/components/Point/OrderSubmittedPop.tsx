import { setStringAsync } from 'expo-clipboard';
import { Text, useWindowDimensions } from 'react-native';
import { withModal } from '../../hoc/withModal';
import { getLanguage, strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { showError, showRootToast } from '../../utils/rootToast';
import { CommonButton } from '../button/CommonButton';
import { PopUpCard } from '../Overlay/PopUpCard';
import { popUpStyles } from '../Overlay/popUpStyles';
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
      showError(error);
    }
  };
  return (
    <PopUpCard style={[styles.card, { width }]} onClose={onClose}>
      <Picture
        source={Images.point.point_order_submitted_bg}
        contentFit="cover"
        style={{ width, height: (width * 0.39) / 0.81 }}
      />
      <Text accessibilityRole="header" style={[popUpStyles.title, styles.title]}>
        {strings('point.orderSubmitted')}
      </Text>
      <Text selectable style={[styles.text, isChinese && styles.centred]}>
        {strings('point.orderSubmittedDesc')}
        <Text style={!isChinese && styles.account}>{strings('point.orderSubmittedDesc2')}</Text>
        <Text style={isChinese && styles.account}>{strings('point.orderSubmittedDesc3')}</Text>
      </Text>
      <CommonButton
        testID="copy_wechat"
        containerStyle={[popUpStyles.button, !isChinese && styles.wideButton]}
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
  title: { marginTop: 20 },
  text: { width: '100%', marginVertical: 16, paddingHorizontal: 24, lineHeight: 20, color: '$fontColor2' },
  centred: { textAlign: 'center' },
  account: { textDecorationLine: 'underline', color: '$themeColor' },
  wideButton: { width: 220 },
});
