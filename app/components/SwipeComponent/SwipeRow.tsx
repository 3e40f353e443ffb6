import { type ReactNode, useRef } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { DimmingPressable } from '../Pressable/PressableOpacity';
import { SwipeableRow, type SwipeRowHandle } from './SwipeableRow';

interface Props<Data> {
  data: Data;
  children?: ReactNode;
  /** Stands in the row when it has no children. */
  cardContent?: ReactNode;
  swipeBtnText?: string;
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
  swipeBtnText,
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
  const { AvatarId, UserId } = data as { AvatarId?: string; UserId?: string };
  const id = AvatarId ?? UserId;
  const staysShut = disableLeftSwipe || leftSwipeFilter?.();
  return (
    <SwipeableRow
      ref={row}
      openWidth={OPEN_WIDTH}
      disableLeftSwipe={staysShut}
      disableRightSwipe={disableRightSwipe}
      onOpen={(opened) => onRowOpen?.(opened, id)}
      onClose={() => onRowClose?.(id)}
      hidden={
        !staysShut && (
          <View style={[styles.back, customerStyles?.cardBack]}>
            <DimmingPressable
              style={[styles.button, customerStyles?.swipeBtnContainer]}
              onPress={() => onSwipeBtnPress(row.current!, data)}
            >
              <Text style={[styles.text, customerStyles?.rightBtnText]}>{swipeBtnText}</Text>
            </DimmingPressable>
          </View>
        )
      }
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
