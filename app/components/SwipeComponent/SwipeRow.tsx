import { type ReactNode, useRef } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { getLanguage } from '../../services/translations';
import type { MemberSummary } from '../../state/connection/memberSummary';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { DimmingPressable } from '../Pressable/PressableOpacity';
import { SwipeableRow, type SwipeRowHandle } from './SwipeableRow';

interface Props<Data> {
  data: Data;
  children?: ReactNode;
  /** Stands in the row when it has no children. */
  cardContent?: ReactNode;
  swipeBtnText?: string;
  /** What a screen reader says that the button is about; by default the member whose record the row shows. */
  name?: string;
  /** The handler asks before it does anything. */
  asksItself?: boolean;
  /** The row stays open until the handler closes it. */
  onSwipeBtnPress: (row: SwipeRowHandle, data: Data) => void;
  onRowOpen?: (row: SwipeRowHandle, id?: string) => void;
  onRowClose?: (id?: string) => void;
  disableLeftSwipe?: boolean;
  /** Asked at each drawing; true keeps the row from moving to the left. */
  leftSwipeFilter?: () => boolean;
  disableRightSwipe?: boolean;
  customerStyles?: {
    cardBack?: StyleProp<ViewStyle>;
    swipeBtnContainer?: StyleProp<ViewStyle>;
    rightBtnText?: StyleProp<TextStyle>;
    cardContainer?: StyleProp<ViewStyle>;
  };
}

const OPEN_WIDTH = 76;

/** A list row that slides to the left to uncover one action. */
export function SwipeRow<Data extends object>({
  data,
  children,
  cardContent,
  swipeBtnText = '',
  name,
  asksItself,
  onSwipeBtnPress,
  onRowOpen,
  onRowClose,
  disableLeftSwipe,
  leftSwipeFilter,
  disableRightSwipe = true,
  customerStyles,
}: Props<Data>) {
  useTheme();
  const row = useRef<SwipeRowHandle>(null);
  const { AvatarId, UserId, DisplayName } = data as Partial<MemberSummary>;
  const id = AvatarId ?? UserId;
  const label = `${swipeBtnText} ${name ?? inEitherLanguage(DisplayName, getLanguage())}`.trim();
  const act = () => onSwipeBtnPress(row.current!, data);
  const staysShut = disableLeftSwipe || leftSwipeFilter?.();
  return (
    <SwipeableRow
      ref={row}
      openWidth={OPEN_WIDTH}
      disableLeftSwipe={staysShut}
      disableRightSwipe={disableRightSwipe}
      onOpen={(opened) => onRowOpen?.(opened, id)}
      onClose={() => onRowClose?.(id)}
      hidden={(press) => {
        if (staysShut) return null;
        const pressButton = () => (asksItself ? act() : press(label, act));
        return (
          <View style={[styles.back, customerStyles?.cardBack]}>
            <DimmingPressable
              accessibilityLabel={label}
              style={[styles.button, customerStyles?.swipeBtnContainer]}
              onPress={pressButton}
              // Without this, an iPhone's screen reader would tap the row that lies above the button.
              onAccessibilityTap={pressButton}
            >
              <Text style={[styles.text, customerStyles?.rightBtnText]}>{swipeBtnText}</Text>
            </DimmingPressable>
          </View>
        );
      }}
    >
      <View style={[styles.front, customerStyles?.cardContainer]}>{children ?? cardContent}</View>
    </SwipeableRow>
  );
}

const styles = createStyles({
  back: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: OPEN_WIDTH,
    height: '100%',
    backgroundColor: 'red',
  },
  text: { textAlign: 'center', color: ThemeColors.white },
  front: { flexDirection: 'row', alignItems: 'center', backgroundColor: '$backgroundThirdColor' },
});
