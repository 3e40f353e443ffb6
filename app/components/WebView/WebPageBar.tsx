import { Text } from 'react-native';
import { popScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { CommonNavBar, type CommonNavBarProps } from '../NavBar/CommonNavBar';
import { Picture } from '../Picture/Picture';
import { DimmingPressable, PressableOpacity } from '../Pressable/PressableOpacity';

interface Props extends Pick<CommonNavBarProps, 'imageSourceRight' | 'imageStyle' | 'rightLabel' | 'onPressRight'> {
  title: string;
  /** One step back in the page's own history; false when it has none, and the screen closes. */
  goBack: () => boolean | undefined;
}

/** The bar over a web page: back in the page, out of the screen, the title, and one more button. */
export const WebPageBar = ({ title, goBack, ...right }: Props) => (
  <CommonNavBar
    {...right}
    noLeftChild
    renderMiddleNavBar={
      <>
        <DimmingPressable
          testID="web_page_back"
          accessibilityLabel={strings('common.back')}
          style={[styles.button, styles.back]}
          onPress={() => goBack() || popScene()}
        >
          <Picture source={Images.nav.back} style={styles.icon} />
        </DimmingPressable>
        <PressableOpacity
          testID="web_page_close"
          accessibilityLabel={strings('common.close')}
          style={styles.button}
          onPress={popScene}
        >
          <Picture source={Images.nav.close} style={styles.icon} />
        </PressableOpacity>
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </>
    }
  />
);

const styles = createStyles({
  button: { width: 44, height: '100%', alignItems: 'center', justifyContent: 'center' },
  back: { alignItems: 'flex-start', paddingLeft: 10 },
  icon: { width: 25, height: 25 },
  title: {
    flex: 1,
    marginHorizontal: 10,
    fontSize: 18,
    ...FontStyles.style.bold,
    textAlign: 'center',
    color: '$fontColor',
  },
});
