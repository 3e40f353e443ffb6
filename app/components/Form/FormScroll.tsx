import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { AboveKeyboard } from './AboveKeyboard';
import { useFocusedFieldInView } from './useFocusedFieldInView';

interface Props extends Omit<ScrollViewProps, 'ref' | 'innerViewRef' | 'onLayout' | 'onScroll' | 'onFocus'> {
  /** Stays below what scrolls, and above the keyboard. */
  footer?: ReactNode;
}

/** What scrolls on a page with fields. The field that has the focus stays in view when the keyboard comes. */
export function FormScroll({ footer, children, ...props }: Props) {
  const fieldInView = useFocusedFieldInView();
  return (
    <AboveKeyboard>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={{ flex: 1 }}
        scrollEventThrottle={16}
        {...props}
        {...fieldInView}
      >
        {children}
      </ScrollView>
      {footer}
    </AboveKeyboard>
  );
}
