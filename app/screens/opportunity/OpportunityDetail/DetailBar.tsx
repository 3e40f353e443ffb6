import { LinearGradient } from 'expo-linear-gradient';
import { CommonNavBar, type CommonNavBarProps } from '../../../components/NavBar/CommonNavBar';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { NAV_BAR_HEIGHT } from '../../../theme/adaptStyles';
import { Images, type TintedIcon } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { getBackgroundColor, getTintColor } from '../../../utils/headerColors';

const SHADOW_ABOVE = 0.7;
/** Lets the white signs stand out from any picture. */
const SHADE = ['rgba(0, 0, 0, 0.5)', 'rgba(0, 0, 0, 0)'] as const;

interface Props extends Pick<CommonNavBarProps, 'rightLabel' | 'onPressRight'> {
  /** How far the page has covered the picture, from 0 to 1. */
  covered: number;
  imageSourceRight?: TintedIcon;
}

/** The bar over the picture: it comes into sight as the picture goes. */
export function DetailBar({ covered, imageSourceRight, ...props }: Props) {
  const dark = checkIsDark(useTheme());
  const tint = getTintColor(covered, dark);
  return (
    <>
      <LinearGradient colors={SHADE} style={[styles.shade, { opacity: 1 - covered }]} />
      <CommonNavBar
        noTintColor
        showShadowStyle={covered > SHADOW_ABOVE}
        imageSource={{ ...Images.nav.back_white, tint }}
        imageSourceRight={imageSourceRight && { ...imageSourceRight, tint }}
        {...props}
        containerStyle={{ backgroundColor: getBackgroundColor(covered, dark) }}
      />
    </>
  );
}

const styles = createStyles({
  shade: { position: 'absolute', top: 0, right: 0, left: 0, height: NAV_BAR_HEIGHT + 24, pointerEvents: 'none' },
});
