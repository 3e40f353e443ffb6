import { TouchableHighlight, type TouchableHighlightProps } from 'react-native';
import { withPreventDoubleTap } from '../../hoc/withPreventDoubleTap';
import { styleVariable } from '../../theme/styleSheet';

const Highlight = (props: TouchableHighlightProps) => (
  <TouchableHighlight accessibilityRole="button" underlayColor={styleVariable('$touchColor')} {...props} />
);

export const TouchableHighlightEx = withPreventDoubleTap(Highlight);
