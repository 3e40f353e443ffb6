import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { FormScroll } from '../Form/FormScroll';
import { loginStyles } from './loginStyles';

interface Props {
  bar?: ReactNode;
  title?: string;
  children: ReactNode;
}

/** A screen with a form below its bar. The form keeps clear of the keyboard, which a tap beside the controls closes. */
export function FormPage({ bar, title, children }: Props) {
  useTheme();
  return (
    <View style={loginStyles.page}>
      {bar}
      <FormScroll contentContainerStyle={loginStyles.content}>
        {title && (
          <Text accessibilityRole="header" style={loginStyles.title}>
            {title}
          </Text>
        )}
        {children}
      </FormScroll>
    </View>
  );
}
