import { Text } from 'react-native';
import { withModal } from '../../hoc/withModal';
import { authDecorator } from '../../navigations/authDecorator';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { CommonButton } from '../button/CommonButton';
import { PopUpCard } from '../Overlay/PopUpCard';
import { popUpStyles } from '../Overlay/popUpStyles';
import { Picture } from '../Picture/Picture';

const openPointCenter = authDecorator(() => openScene('pointCenter', { isAuto: true }));

function Invitation({ onClose }: { onClose: () => void }) {
  const checkIn = () => {
    onClose();
    openPointCenter();
    analytics.onEvent('num_check_in_dialog');
  };
  return (
    <PopUpCard closeTestID="close_point_pop" onClose={onClose}>
      <Text accessibilityRole="header" style={popUpStyles.title}>
        {strings('point.checkInPopTitle')}
      </Text>
      <Picture source={Images.point.point_icon_check_in_pop} style={styles.picture} />
      <CommonButton testID="check_in_point" containerStyle={popUpStyles.button} onPress={checkIn}>
        {strings('point.checkIn')}
      </CommonButton>
    </PopUpCard>
  );
}

/** Invites the member to check in; the points centre does it at once. */
export const CheckInPop = withModal(Invitation);

const styles = createStyles({
  picture: { width: 160, height: 120, marginVertical: 20 },
});
