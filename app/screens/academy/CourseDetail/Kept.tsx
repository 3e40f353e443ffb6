import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { coveredDocument } from '../../../theme/covered';

interface Props {
  isShown: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Keeps its content mounted while something else is shown. The content is first built when it is first shown. */
export function Kept({ isShown, style, children }: Props) {
  const [wasShown, setWasShown] = useState(isShown);
  if (isShown && !wasShown) setWasShown(true);
  // The size is kept while hidden: an iPhone goes back to the first page of a document whose size changes.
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
