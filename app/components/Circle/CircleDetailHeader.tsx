import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { inEitherLanguage, type NameByLanguage } from '../../services/translations/byLanguage';
import { NAV_BAR_HEIGHT } from '../../theme/adaptStyles';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { CommonNavBar } from '../NavBar/CommonNavBar';
import { Picture } from '../Picture/Picture';
import type { CircleBackground } from './circleBackground';
import { CircleInfo } from './CircleInfo';

export const LEFT = { x: 0, y: 0 };
export const RIGHT = { x: 1, y: 0 };

interface Props extends Pick<ComponentProps<typeof CircleInfo>, 'icon' | 'name' | 'postCount' | 'language'> {
  description?: NameByLanguage;
  headerBgInfo: CircleBackground;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The tall head of a circle's page. Its lowest part lies under the rounded corners of the tabs. */
export function CircleDetailHeader({ description, headerBgInfo, ...props }: Props) {
  const { containerStyle, ...circle } = props;
  return (
    <LinearGradient colors={headerBgInfo.color} start={LEFT} end={RIGHT} style={[styles.header, containerStyle]}>
      <Picture source={headerBgInfo.image} contentFit="cover" style={StyleSheet.absoluteFill} />
      <CommonNavBar
        imageSource={Images.nav.back_white}
        noTintColor
        showShadowStyle={false}
        containerStyle={styles.bar}
      />
      <CircleInfo {...circle} containerStyle={styles.info} />
      <Text numberOfLines={2} style={styles.description}>
        {inEitherLanguage(description, circle.language)}
      </Text>
    </LinearGradient>
  );
}

const styles = createStyles({
  header: { height: NAV_BAR_HEIGHT + 178 },
  bar: { backgroundColor: 'transparent' },
  info: { marginHorizontal: 16 },
  description: { marginTop: 16, marginHorizontal: 16, fontSize: 13, lineHeight: 18, color: ThemeColors.white },
});
