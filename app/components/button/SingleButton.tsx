import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { authDecorator } from '../../navigations/authDecorator';
import { lightTap } from '../../platform/haptics';
import { CommonButton, type CommonButtonProps } from './CommonButton';

interface Props extends Omit<CommonButtonProps, 'onPress'> {
  btnText?: string;
  onPressBtn?: () => void;
  btnContainerStyle?: StyleProp<ViewStyle>;
  btnStyle?: StyleProp<TextStyle>;
}

/** The small button of cards, for members only. */
export function SingleButton({ btnText, children, onPressBtn, btnContainerStyle, btnStyle, ...button }: Props) {
  const press = authDecorator(() => {
    onPressBtn?.();
    lightTap();
  });
  return (
    <View style={[styles.box, btnContainerStyle]}>
      <CommonButton hitSlop={8} buttonTextStyle={[styles.label, btnStyle]} onPress={press} {...button}>
        {children ?? btnText}
      </CommonButton>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: 29, marginTop: 0, borderRadius: 4 },
  label: { paddingHorizontal: 20, fontSize: 12 },
});
