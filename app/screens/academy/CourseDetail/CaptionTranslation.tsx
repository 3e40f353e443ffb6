import { ScrollView, Text } from 'react-native';
import { CommonImageEmpty } from '../../../components/Empty/CommonImageEmpty';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { EMPTY_TYPE } from '../../../services/constants/lists';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';

/** The script of the clip that is chosen. */
export function CaptionTranslation({ translation }: { translation?: string }) {
  const dark = checkIsDark(useTheme());
  if (!translation) {
    return (
      <CommonImageEmpty
        type={EMPTY_TYPE.SubtitleError}
        image={dark ? Images.empty.subtitle_dark : Images.empty.subtitle}
      />
    );
  }
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text selectable style={styles.text}>
        {translation}
      </Text>
    </ScrollView>
  );
}

const styles = createStyles({
  page: { paddingTop: 16, paddingHorizontal: 16, paddingBottom: 40 },
  text: { fontSize: 16, lineHeight: 22, color: '$fontColor2' },
});
