/*
 * Draws the action at the end of a member's row, either as a button or as a text saying that an
 * answer is awaited. A press hands the row's data back to the caller, so one handler can serve a
 * whole list.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { lightTap } from '../../platform/haptics';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { CommonButton } from '../button/CommonButton';

interface CardBtnProps<Row> {
  data: Row;
  /**
   * Goes before children, even when it is an empty string; children are used only when it is
   * missing.
   */
  btnText?: string;
  children?: ReactNode;
  onPressBtn?: (row: Row) => void;
  /** True: the row waits for an answer, and there is nothing to press. */
  leftSwipeFilter?: () => boolean;
  containerStyle?: StyleProp<ViewStyle>;
  btnStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** The one action of a member's row. */
export function CardBtn<Row>({ data, btnText, children, onPressBtn, leftSwipeFilter, ...props }: CardBtnProps<Row>) {
  // Stays above the early return below, because React needs the same hooks in the same order on
  // each render.
  useTheme();
  if (leftSwipeFilter?.()) return <Text style={styles.waiting}>{strings('contact.waiting')}</Text>;
  // The caller's handler runs before the haptic tap, and the tap comes even when no handler was
  // given.
  const press = () => {
    onPressBtn?.(data);
    lightTap();
  };
  return (
    <View style={[boxStyle.box, props.containerStyle]}>
      <CommonButton
        testID={props.testID}
        hitSlop={8}
        buttonTextStyle={[boxStyle.label, props.btnStyle]}
        onPress={press}
      >
        {btnText ?? children}
      </CommonButton>
    </View>
  );
}

const boxStyle = StyleSheet.create({
  box: { height: 29, marginRight: 16 },
  label: { paddingHorizontal: 16, fontSize: 12 },
});
const styles = createStyles({ waiting: { marginRight: 16, fontSize: 13, color: '$grayDarkFont3' } });
