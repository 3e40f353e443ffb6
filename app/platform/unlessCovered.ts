import { Platform, type ScrollViewProps } from 'react-native';

type ScrollListener = NonNullable<ScrollViewProps['onScroll']>;

/**
 * Browsers hear of the end of scrolling a moment later. Another scene may cover this one by then, and every place reads 0.
 * A page that follows its place would look as at its top when it shows again.
 */
export function unlessCovered(listener: ScrollListener): ScrollListener {
  if (Platform.OS !== 'web') return listener;
  return (event) => {
    if (event.nativeEvent.layoutMeasurement.height) listener(event);
  };
}
