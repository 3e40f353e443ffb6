import { type StyleProp, Text, type TextStyle } from 'react-native';

export const Tips = ({ tips, style }: { tips?: string; style?: StyleProp<TextStyle> }) => (
  <Text style={style}>{tips}</Text>
);
