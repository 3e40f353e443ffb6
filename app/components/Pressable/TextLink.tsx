import type { KeyboardEvent } from 'react';
import { Text, type TextProps } from 'react-native';

interface Props extends TextProps {
  onPress: () => void;
}

/** A link within a text. */
export function TextLink({ onPress, ...props }: Props) {
  // In a browser a text takes clicks only.
  const keyboard = {
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== 'Enter') return;
      event.stopPropagation();
      onPress();
    },
  };
  return <Text accessibilityRole="link" {...props} {...keyboard} onPress={() => onPress()} />;
}
