import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { coveredDocument } from '../../../theme/covered';

interface Props {
  isShown: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Stays as it was while something else shows in its place. It is built when it first shows. */
export function Kept({ isShown, style, children }: Props) {
  const [wasShown, setWasShown] = useState(isShown);
  if (isShown && !wasShown) setWasShown(true);
  // An iPhone goes back to the first page of a document whose size changes.
  const [size, setSize] = useState<Pick<ViewStyle, 'width' | 'height'>>();
  return (
    wasShown && (
      <View
        aria-hidden={!isShown}
        style={isShown ? style : [coveredDocument, size]}
        onLayout={({ nativeEvent: { layout } }) => {
          if (isShown) setSize({ width: layout.width, height: layout.height });
        }}
      >
        {children}
      </View>
    )
  );
}
