import { type ReactNode, type Ref, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Dimensions, Easing, Pressable, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { ifIphoneX } from '../../platform/screen';
import { strings } from '../../services/translations';
import { useNativeDriver } from '../../theme/motion';
import { ThemeColors } from '../../theme/palette';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { TouchBeside } from '../Modal/TouchBeside';
import { SheetChoices } from './SheetChoices';
import { SheetWindow } from './SheetWindow';
import { useHandle } from '../../utils/useHandle';

export interface SheetProps {
  /** One text and one function for each choice. */
  itemTitles?: string[];
  selectionCallbacks?: ((() => void) | undefined)[];
  mainTitle?: string;
  /** Draws content in place of the choices. */
  renderItems?: () => ReactNode;
  /** The height of that content; without it the content takes what it needs. */
  realItemsPartHeight?: number;
  cancelVerticalSpace?: number;
  hideCancel?: boolean;
  renderCancel?: () => ReactNode;
  maskAutoHide?: boolean;
  /** A press on the sheet beside its rows, which otherwise closes it. */
  onTouchSheet?: () => void;
  /** The back button, which otherwise closes the sheet. */
  onBack?: () => void;
  /** Called once, when the sheet starts to close. */
  handleClose?: () => void;
  mainTitleHeight?: number;
  mainTitleFont?: number;
  mainTitleColor?: string;
  mainTitleTextAlign?: TextStyle['textAlign'];
  mainTitlePadding?: number;
  itemHeight?: number;
  itemVerticalSpace?: number;
  cancelHeight?: number;
  bottomSpace?: number;
  sideSpace?: number;
  borderRadius?: number;
  /** Without effect: the sheet follows the theme by itself. */
  showDarkMode?: boolean;
}

export interface SheetControl {
  dismiss(): void;
  dismissThen(callback: () => void): void;
}

const MASK_OPACITY = 0.6;
const SLIDE_TIME = 200;
const QUICK_SLIDE_TIME = 150;

export function Sheet({
  itemTitles,
  selectionCallbacks,
  mainTitle,
  renderItems,
  realItemsPartHeight,
  cancelVerticalSpace = 6,
  hideCancel = false,
  renderCancel,
  maskAutoHide = true,
  onTouchSheet,
  onBack,
  handleClose,
  mainTitleHeight = 50,
  mainTitleFont = 18,
  mainTitleColor = ThemeColors.weak,
  mainTitleTextAlign = 'center',
  mainTitlePadding = 10,
  itemHeight = 50,
  itemVerticalSpace = 0.5,
  cancelHeight = 50,
  bottomSpace = 0,
  sideSpace = 0,
  borderRadius = 0,
  onGone,
  ref,
}: SheetProps & { onGone: () => void; ref: Ref<SheetControl> }) {
  // 0 when the sheet lies below the screen, 1 when it stands there whole.
  const [mask] = useState(() => new Animated.Value(0));
  const [slide] = useState(() => new Animated.Value(0));
  const [height, setHeight] = useState(() => Dimensions.get('window').height);
  const closing = useRef(false);

  const move = (toValue: 0 | 1, slideTime: number, then?: () => void) => {
    const timing = { toValue, easing: Easing.linear, useNativeDriver };
    Animated.parallel([
      Animated.timing(mask, { ...timing, duration: SLIDE_TIME }),
      Animated.timing(slide, { ...timing, duration: slideTime }),
    ]).start(then);
  };
  /** Only the first press or dismissal counts; what follows while the sheet slides away does nothing. */
  const close = (slideTime: number, callback?: () => void) => {
    closing.current = true;
    move(0, slideTime, () => {
      onGone();
      callback?.();
    });
  };
  const dismiss = (callback?: () => void) => {
    if (closing.current) return;
    close(SLIDE_TIME, callback);
    handleClose?.();
  };
  const dismissThen = (callback: () => void) => {
    if (!closing.current) close(QUICK_SLIDE_TIME, callback);
  };
  useHandle(ref, () => ({ dismiss: () => dismiss(), dismissThen }));

  const slideIn = useEffectEvent(() => move(1, SLIDE_TIME));
  useEffect(() => slideIn(), []);

  const isDark = styleVariable('$theme') === 'dark';
  const hasGap = !isDark && Boolean(mainTitle || itemTitles?.length);
  const cancelRowHeight = cancelHeight + (hasGap ? 0 : cancelVerticalSpace) + ifIphoneX(25, 0);
  const translateY = slide.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });

  return (
    <SheetWindow label={mainTitle ?? (renderItems && itemTitles?.[0])} onBack={onBack ?? (() => dismiss())}>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          styles.mask,
          { opacity: mask.interpolate({ inputRange: [0, 1], outputRange: [0, MASK_OPACITY] }) },
        ]}
      />
      <TouchBeside testID="action_sheet_mask" onTouch={maskAutoHide ? () => dismiss() : undefined} />
      <Animated.View
        testID="action_sheet"
        style={[
          styles.sheet,
          { paddingHorizontal: sideSpace, paddingBottom: bottomSpace, transform: [{ translateY }] },
        ]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        onStartShouldSetResponder={() => true}
        onResponderRelease={() => (onTouchSheet ? onTouchSheet() : dismiss())}
      >
        {mainTitle ? (
          <View
            style={[
              styles.row,
              {
                minHeight: mainTitleHeight,
                padding: mainTitlePadding,
                borderTopLeftRadius: borderRadius,
                borderTopRightRadius: borderRadius,
              },
            ]}
            onStartShouldSetResponder={() => true}
          >
            <Text
              accessibilityRole="header"
              style={{ width: '100%', fontSize: mainTitleFont, color: mainTitleColor, textAlign: mainTitleTextAlign }}
            >
              {mainTitle}
            </Text>
          </View>
        ) : null}
        {renderItems ? (
          <View style={{ height: realItemsPartHeight }}>{renderItems()}</View>
        ) : (
          <SheetChoices
            titles={itemTitles ?? []}
            onChoose={(index) => dismiss(selectionCallbacks?.[index])}
            height={realItemsPartHeight}
            rowHeight={itemHeight}
            lineHeight={isDark ? 0 : itemVerticalSpace}
            underTitle={Boolean(mainTitle)}
            borderRadius={borderRadius}
          />
        )}
        {!hideCancel && hasGap && <View style={[styles.gap, { height: cancelVerticalSpace }]} />}
        {!hideCancel && (
          <Pressable
            testID="action_sheet_cancel"
            accessibilityRole="button"
            style={[styles.row, { height: cancelRowHeight, borderRadius }]}
            onPress={() => dismiss()}
          >
            {renderCancel ? (
              renderCancel()
            ) : (
              <Text style={[styles.text, styles.cancel]}>{strings('common.cancel')}</Text>
            )}
          </Pressable>
        )}
      </Animated.View>
    </SheetWindow>
  );
}

const styles = createStyles({
  mask: { backgroundColor: '$actionSheetMask' },
  sheet: { position: 'absolute', bottom: 0, alignSelf: 'center', width: '100%', maxWidth: 480, maxHeight: '90%' },
  row: { alignItems: 'center', justifyContent: 'center', backgroundColor: '$actionSheetBack' },
  text: { fontSize: '$actionSheetFont', color: '$fontColor2' },
  cancel: { marginBottom: ifIphoneX(20, 0) },
  gap: { backgroundColor: '$actionSheetBorder' },
});
