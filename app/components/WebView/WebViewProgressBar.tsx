import { View } from 'react-native';
import { BaseColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

/** The thin line that tells how far a page has loaded, from 0 to 1. */
export const WebViewProgressBar = ({ progress }: { progress: number }) => (
  <View style={[styles.line, { width: `${progress * 100}%` }]} />
);

const styles = createStyles({ line: { height: 2, backgroundColor: BaseColors.theme } });
