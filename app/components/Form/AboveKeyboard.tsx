import type { ReactNode } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { commonStyles } from '../../theme/commonStyles';

/** The rest of a page below its bar: it ends where the keyboard begins. */
export const AboveKeyboard = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView behavior="padding" style={commonStyles.flex1}>
    {children}
  </KeyboardAvoidingView>
);
