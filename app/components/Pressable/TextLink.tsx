import { Text, type TextProps } from 'react-native';

interface Props extends TextProps {
  onPress: () => void;
}

export const TextLink = ({ onPress, ...props }: Props) => (
  <Text accessibilityRole="link" {...props} onPress={() => onPress()} />
);
