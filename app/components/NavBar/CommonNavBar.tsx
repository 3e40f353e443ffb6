import { isValidElement, memo, type ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { checkIsDark, type Themed, withConsumerComponent } from '../../context/ThemeManager';
import { goBack } from '../../navigations/navigation';
import { MustFit } from '../../platform/mustFit';
import { isIOS } from '../../platform/screen';
import { strings } from '../../services/translations';
import { adaptStyles } from '../../theme/adaptStyles';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { themes } from '../../theme/themes';
import { Picture, type PictureProps, type PictureSource } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { NavBarText } from './NavBarText';

export interface CommonNavBarProps {
  title?: string;
  /** What a screen reader says for a title that leaves open whose page it is. */
  titleLabel?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Stands in the middle in place of the title. */
  renderMiddleNavBar?: ReactNode | (() => ReactNode);
  /** Stands in the middle when there is no title. */
  children?: ReactNode;
  leftChild?: ReactNode;
  imageSource?: PictureSource;
  /** What a screen reader says for an icon on the left; "Back" by default. */
  leftLabel?: string;
  onPressLeft?: () => void;
  leftDisabled?: boolean;
  leftStyle?: StyleProp<ViewStyle>;
  noLeftChild?: boolean;
  rightChild?: ReactNode;
  imageSourceRight?: PictureSource;
  /** What a screen reader says for an icon on the right. */
  rightLabel?: string;
  onPressRight?: () => void;
  rightDisabled?: boolean;
  rightStyle?: StyleProp<ViewStyle>;
  noRightChild?: boolean;
  rightCanAccessible?: boolean;
  imageStyle?: PictureProps['style'];
  wrapperStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** The bar stands inside a safe area, which keeps clear of the status bar already. */
  isSafeAreaView?: boolean;
  showShadowStyle?: boolean;
  /** Icons keep their own colours in the dark mode. */
  noTintColor?: boolean;
}

const isText = (child: ReactNode) => isValidElement(child) && (child.type === Text || child.type === NavBarText);

/** The bar at the top of a page. */
function NavBar({
  title,
  titleLabel,
  titleStyle,
  renderMiddleNavBar,
  children,
  leftChild,
  imageSource,
  leftLabel,
  onPressLeft = goBack,
  leftDisabled,
  leftStyle,
  noLeftChild,
  rightChild,
  imageSourceRight,
  rightLabel,
  onPressRight,
  rightDisabled,
  rightStyle,
  noRightChild,
  rightCanAccessible = true,
  imageStyle,
  wrapperStyle,
  containerStyle,
  isSafeAreaView,
  showShadowStyle = true,
  noTintColor,
  theme,
}: CommonNavBarProps & Themed) {
  const dark = checkIsDark(theme);
  const { navBar } = themes[theme];
  const textOnRight = isText(rightChild);
  const rightIsEmpty = !rightChild && !imageSourceRight;
  const icon = (source: PictureSource) => (
    <Picture
      source={source}
      style={[styles.icon, imageStyle]}
      tintColor={dark && !noTintColor ? ThemeColors.darkFont2 : undefined}
    />
  );

  const left = () => {
    if (imageSource) return icon(imageSource);
    const arrow = <Picture source={Images.nav.back} style={styles.icon} />;
    return <View style={wrapperStyle}>{leftChild ?? arrow}</View>;
  };
  const middle = () => {
    if (renderMiddleNavBar) return typeof renderMiddleNavBar === 'function' ? renderMiddleNavBar() : renderMiddleNavBar;
    if (!title) return children;
    return (
      <Text
        // A new title takes the focus again, so that screen readers say it.
        key={titleLabel}
        accessibilityRole="header"
        accessibilityLabel={titleLabel}
        numberOfLines={1}
        style={[styles.title, textOnRight && styles.titleBesideText, navBar.title, titleStyle]}
      >
        {title}
      </Text>
    );
  };
  const right = () => {
    if (imageSourceRight) return icon(imageSourceRight);
    return rightChild && <View style={[textOnRight && styles.textOnRight, wrapperStyle]}>{rightChild}</View>;
  };

  const rightArea = (
    <View aria-hidden={rightIsEmpty} style={[styles.right, rightStyle]}>
      {right()}
    </View>
  );

  return (
    <MustFit value>
      <View
        style={[
          styles.bar,
          showShadowStyle && !dark && styles.shadow,
          navBar.background,
          adaptStyles.navWrap,
          rightIsEmpty && styles.emptyRight,
          containerStyle,
          isSafeAreaView && isIOS && adaptStyles.adaptsafeAreaContainer,
        ]}
      >
        {!noLeftChild && (
          <PressableOpacity
            testID="nav_bar_left_btn"
            accessibilityLabel={leftLabel ?? (leftChild && !imageSource ? undefined : strings('common.back'))}
            disabled={leftDisabled}
            style={[styles.left, textOnRight && styles.leftOfText, leftStyle]}
            onPress={onPressLeft}
          >
            {left()}
          </PressableOpacity>
        )}
        {middle()}
        {!noRightChild &&
          (onPressRight ? (
            <PressableOpacity
              testID="nav_bar_right_btn"
              accessibilityLabel={rightLabel}
              accessible={rightCanAccessible}
              disabled={rightDisabled}
              style={styles.rightButton}
              onPress={onPressRight}
            >
              {rightArea}
            </PressableOpacity>
          ) : (
            rightArea
          ))}
      </View>
    </MustFit>
  );
}

export const CommonNavBar = memo(withConsumerComponent(NavBar));

const styles = createStyles({
  bar: {
    zIndex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  shadow: {
    borderBottomWidth: '$androidCardBorder',
    borderBottomColor: '$borderColor',
    shadowColor: '$shadowColorD8E',
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.4,
    shadowRadius: 4,
  },
  emptyRight: { paddingRight: 25 },
  icon: { width: 25, height: 25 },
  left: {
    minWidth: 44,
    height: '100%',
    justifyContent: 'center',
    alignItems: 'flex-start',
    paddingLeft: 10,
    paddingRight: 5,
  },
  leftOfText: { marginRight: 40 },
  title: {
    flex: 1,
    marginHorizontal: 15,
    fontSize: 18,
    ...FontStyles.style.bold,
    textAlign: 'center',
  },
  /** The text keeps a distance of its own. */
  titleBesideText: { marginHorizontal: 5 },
  rightButton: { height: '100%' },
  right: { height: '100%', justifyContent: 'center', alignItems: 'flex-end', paddingRight: 15, paddingLeft: 5 },
  textOnRight: { minWidth: 65, alignItems: 'flex-end' },
});
