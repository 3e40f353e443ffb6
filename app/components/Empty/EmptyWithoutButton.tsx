import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { checkIsDark, useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { EMPTY_TYPE } from '../../services/constants/lists';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { emptyContent } from './emptyContent';
import { EmptyTexts } from './EmptyTexts';

interface Props {
  title?: string;
  desc?: string;
  bgContainer?: StyleProp<ViewStyle>;
}

/** The empty view of lists: a title and a line below it, over a picture. */
export function EmptyWithoutButton({ title, desc, bgContainer }: Props) {
  const dark = checkIsDark(useTheme());
  useLanguage();
  const content = emptyContent(EMPTY_TYPE.NoContent);
  return (
    <View style={[styles.container, bgContainer]}>
      <Picture
        source={dark ? Images.empty.background_dark : Images.empty.background}
        contentFit="cover"
        // In a low list the drawing is cut off rather than pushed under the texts.
        contentPosition="top"
        style={StyleSheet.absoluteFill}
      />
      <EmptyTexts title={title || content.title} desc={desc || content.desc} />
    </View>
  );
}

const styles = createStyles({
  container: { flex: 1, paddingHorizontal: 30, paddingTop: 130, backgroundColor: '$backgroundThirdColor' },
});
