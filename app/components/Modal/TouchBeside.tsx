import { StyleSheet, View } from 'react-native';

/** Fills a window behind its content and reports touches there. Keyboard and screen reader pass it by. */
export const TouchBeside = ({ testID, onTouch }: { testID: string; onTouch?: () => void }) => (
  <View
    testID={testID}
    style={StyleSheet.absoluteFill}
    onStartShouldSetResponder={() => true}
    onResponderRelease={(event) => {
      // A touch that closes nothing puts a phone's keyboard away.
      if (!onTouch) return;
      // Else a phone's browser also clicks on what lies below, since the window has gone by then.
      event.preventDefault();
      onTouch();
    }}
  />
);
