import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { FollowBtn } from '../button/FollowBtn';

interface Props {
  followed: boolean;
  onPress: () => void;
}

/** The small round button beside somebody's name. */
export const FollowAuthor = ({ followed, onPress }: Props) => (
  <FollowBtn
    follow={!followed}
    btnText={followed ? strings('contact.following') : strings('contact.follow')}
    containerStyle={styles.button}
    onPressBtn={onPress}
  />
);

const styles = createStyles({ button: { height: 26, borderRadius: 13, marginHorizontal: 16 } });
