/*
 * Draws a closable strip that lies over the page just below the navigation bar. Its text depends
 * on whether the goal is hit; while it is not, members who may study also get a link. The strip
 * keeps no state: both presses go to the parent, which has to stop rendering it to close it.
 */
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { TextLink } from '../../../components/Pressable/TextLink';
import { useTheme } from '../../../context/ThemeManager';
import { strings } from '../../../services/translations';
import type { RootState } from '../../../state/rootReducer';
import { adaptStyles } from '../../../theme/adaptStyles';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';

interface Props {
  hitTarget: boolean;
  onPressClose: () => void;
  onPressStudy: () => void;
}

/**
 * Exported because the strip takes no room in the layout, and the page underneath must pad its
 * content by this height.
 */
export const BAR_HEIGHT = 52;

/** Tells below the navigation bar whether today's goal is reached. */
export function ToastBar({ hitTarget, onPressClose, onPressStudy }: Props) {
  useTheme();
  // A missing flag counts as false, so the link stays away until the state says otherwise.
  const canStudy = useSelector(({ auth }: RootState) => Boolean(auth.uptodateEnabled));
  return (
    <View style={styles.bar}>
      <Text style={styles.text}>
        {strings(hitTarget ? 'study.toast_hitTarget' : 'study.toast_text')}
        {!hitTarget && canStudy && (
          <TextLink style={styles.link} onPress={onPressStudy}>
            {strings('study.go_study')}
          </TextLink>
        )}
      </Text>
      <PressableOpacity
        testID="study_toast_close"
        accessibilityLabel={strings('common.close')}
        style={styles.close}
        onPress={onPressClose}
      >
        <Picture source={Images.common.close} style={styles.icon} />
      </PressableOpacity>
    </View>
  );
}

/**
 * Positioned absolutely against the parent, so that parent has to start at the top of the screen
 * for the offset to fit. The close area is 48 by 52 around an icon of 16, which leaves a finger
 * enough room.
 */
const styles = createStyles({
  bar: {
    position: 'absolute',
    zIndex: 2,
    top: adaptStyles.navWrap.height,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    height: BAR_HEIGHT,
    paddingLeft: 16,
    backgroundColor: '$toastBlue',
  },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  link: { textDecorationLine: 'underline', color: '$themeColor' },
  close: { alignItems: 'center', justifyContent: 'center', width: 48, height: BAR_HEIGHT },
  icon: { width: 16, height: 16 },
});
