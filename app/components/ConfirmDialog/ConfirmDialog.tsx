import { type ReactNode, useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import { MaskedModal } from '../Modal/MaskedModal';
import { DialogBox, dialogLabel } from './DialogBox';

export interface ConfirmDialogProps {
  title?: string;
  message?: string;
  /** Draws the body in place of the message. */
  renderContent?: () => ReactNode;
  buttonLeftName?: string;
  buttonRightName?: string;
  onLeftPress?: () => void;
  onRightPress?: () => void;
  /** Leaves the right button alone. */
  oneBtn?: boolean;
  /** Off: the right button alone, without the line above it. */
  showBottomButton?: boolean;
  canPressMaskToClose?: boolean;
  /** Reports the pressed button to the usage statistics, together with these attributes. */
  eventData?: Record<string, unknown>;
  modalVisible: boolean;
  /** Off: the dialog shows exactly while `modalVisible` holds, and a press alone does not close it. */
  disableDerivedState?: boolean;
  customerStyle?: {
    dialogContainer?: StyleProp<ViewStyle>;
    title?: StyleProp<TextStyle>;
    leftTextStyle?: StyleProp<TextStyle>;
    confirmTextStyle?: StyleProp<TextStyle>;
  };
  containerStyle?: StyleProp<ViewStyle>;
  /** Called when the dialog closes itself, before the callback of the pressed button. */
  onClosed?: () => void;
}

/** The application's one confirmation. Code without a screen opens it by `ShowConfirmDialog`. */
export function ConfirmDialog({
  title,
  message,
  renderContent,
  buttonLeftName,
  buttonRightName,
  onLeftPress,
  onRightPress,
  oneBtn = false,
  showBottomButton = true,
  canPressMaskToClose = false,
  eventData,
  modalVisible,
  disableDerivedState = true,
  customerStyle,
  containerStyle,
  onClosed,
}: ConfirmDialogProps) {
  const [open, setOpen] = useState(modalVisible);
  const close = () => {
    setOpen(false);
    onClosed?.();
  };
  const press = (callback: (() => void) | undefined, BtnType: string) => () => {
    close();
    callback?.();
    if (!eventData) return;
    analytics.onEventWithAttributes('tap_dialog', { ...eventData, BtnType });
  };

  const right = {
    text: buttonRightName ?? strings('common.confirm'),
    testID: 'dialog_right_btn',
    textStyle: customerStyle?.confirmTextStyle,
    onPress: press(onRightPress, '确定'),
  };
  const left = {
    text: buttonLeftName ?? strings('common.cancel'),
    quiet: true,
    testID: 'dialog_left_btn',
    textStyle: customerStyle?.leftTextStyle,
    onPress: press(onLeftPress, '取消'),
  };
  return (
    <MaskedModal
      visible={disableDerivedState ? open : modalVisible}
      label={dialogLabel(title, message)}
      style={containerStyle}
      onPressMask={canPressMaskToClose ? close : undefined}
    >
      <DialogBox
        title={title}
        message={message}
        buttons={oneBtn || !showBottomButton ? [right] : [left, right]}
        hideLine={!showBottomButton}
        style={customerStyle?.dialogContainer}
        titleStyle={customerStyle?.title}
      >
        {renderContent?.()}
      </DialogBox>
    </MaskedModal>
  );
}
