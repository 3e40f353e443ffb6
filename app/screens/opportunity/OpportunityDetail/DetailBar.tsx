import { CommonNavBar, type CommonNavBarProps } from '../../../components/NavBar/CommonNavBar';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { Images, type TintedIcon } from '../../../theme/images';
import { getBackgroundColor, getTintColor } from '../../../utils/headerColors';

const SHADOW_ABOVE = 0.7;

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
    <CommonNavBar
      noTintColor
      showShadowStyle={covered > SHADOW_ABOVE}
      imageSource={{ ...Images.nav.back_white, tint }}
      imageSourceRight={imageSourceRight && { ...imageSourceRight, tint }}
      {...props}
      containerStyle={{ backgroundColor: getBackgroundColor(covered, dark) }}
    />
  );
}
