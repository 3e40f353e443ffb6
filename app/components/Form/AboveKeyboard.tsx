import type { ReactNode } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { commonStyles } from '../../theme/commonStyles';

interface Props {
  /** How far below the top of the screen the page begins, when it stands on a sheet. */
  top?: number;
  children: ReactNode;
}

/** The rest of a page below its bar: it ends where the keyboard begins. */
export const AboveKeyboard = ({ top, children }: Props) => (
  <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top} style={commonStyles.flex1}>
    {children}
  </KeyboardAvoidingView>
);
