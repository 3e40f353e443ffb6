import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { getSafeAreaInset } from '../../platform/screen';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { MultipleImageViewer } from './MultipleImageViewer';

/** Pictures over the whole screen, clear of the phone's notch and home bar. */
export const PicturesPage = (props: ComponentProps<typeof MultipleImageViewer>) => (
  <View style={styles.page}>
    <MultipleImageViewer {...props} />
  </View>
);

const { top, bottom } = getSafeAreaInset();
const styles = createStyles({
  page: { flex: 1, paddingTop: top, paddingBottom: bottom, backgroundColor: ThemeColors.black000 },
});
