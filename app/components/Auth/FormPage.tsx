import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { FormScroll } from '../Form/FormScroll';
import { SavingCover } from '../Form/SavingCover';
import { loginStyles } from './loginStyles';

interface Props {
  bar?: ReactNode;
  title?: string;
  isSending?: boolean;
  children: ReactNode;
}

/** A screen with a form below its bar. The form keeps clear of the keyboard, which a tap beside the controls closes. */
export function FormPage({ bar, title, isSending = false, children }: Props) {
  useTheme();
  return (
    <View style={loginStyles.page}>
      {bar}
      <SavingCover isSaving={isSending}>
        <FormScroll contentContainerStyle={loginStyles.content}>
          {title && (
            <Text accessibilityRole="header" style={loginStyles.title}>
              {title}
            </Text>
          )}
          {children}
        </FormScroll>
      </SavingCover>
    </View>
  );
}
