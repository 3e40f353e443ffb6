import { createContext, type Ref } from 'react';
import { View, type ViewProps } from 'react-native';

/** Whether a picture stands in a view of which a picture can be taken. */
export const Capturable = createContext(false);

/** A view of which `captureView` can take a picture. */
export const CapturableView = (props: ViewProps & { ref: Ref<View> }) => (
  <Capturable value>
    {/* Android leaves out views that only hold others, and could not capture this one then. */}
    <View collapsable={false} {...props} />
  </Capturable>
);
