import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { BarButton, BottomBar } from './BottomBar';

interface Props {
  text?: string;
  onPress?: () => void;
  active?: boolean;
  hide?: boolean;
  /** Stands there while the bar is hidden. */
  emptyView?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}

export const BottomButton = ({ hide, emptyView, containerStyle, ...button }: Props) =>
  hide ? (
    emptyView
  ) : (
    <BottomBar style={containerStyle}>
      <BarButton {...button} />
    </BottomBar>
  );
