/*
 * Lists the clips of a course as numbered rows with title and length. It holds no selection
 * itself: a press reports the position of the row to the parent, and the mark moves once the
 * parent passes a new activeIndex back.
 */
import { Text, View } from 'react-native';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import type { Language } from '../../../services/constants/locale';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { CourseFile } from '../../../state/academy/courseDetail';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { getMinTime } from '../../../utils/durations';

interface Props {
  files: readonly CourseFile[];
  activeIndex: number;
  /**
   * Gets the position in files, counted from zero, while the row shows one more: the row marked
   * "3." reports 2.
   */
  onChangeVideo: (index: number) => void;
  language: Language;
}

/** The clips of a course. */
export function CourseMenuList({ files, activeIndex, onChangeVideo, language }: Props) {
  useTheme();
  return (
    <View style={styles.list}>
      {files.map(({ Title, Length }, index) => {
        // Compared by position, so two clips with the same title are never both marked. If
        // activeIndex lies outside the list, no row is.
        const isActive = index === activeIndex;
        return (
          <PressableOpacity
            key={index}
            testID={`course_clip_${index}`}
            aria-selected={isActive}
            opacity={isActive ? 1 : undefined}
            style={styles.row}
            onPress={() => {
              // A press on the active row is ignored. DetailView answers this call with
              // playback.start, so passing it on would start the current clip anew.
              if (!isActive) onChangeVideo(index);
            }}
          >
            <Text style={[styles.number, isActive && styles.active]}>{index + 1}.</Text>
            {isActive && <Picture source={Images.video.video_playing} style={styles.playing} />}
            <Text numberOfLines={2} style={[styles.title, isActive && styles.active]}>
              {inEitherLanguage(Title, language)}
            </Text>
            <Text style={styles.length}>{getMinTime(Length)}</Text>
          </PressableOpacity>
        );
      })}
    </View>
  );
}

/**
 * Number and length have fixed widths, so these columns line up from row to row. The title takes
 * what is left, and in the active row it gives up 22 points to the icon: 16 wide plus a margin of
 * 6.
 */
const styles = createStyles({
  list: { paddingHorizontal: 16, paddingVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingVertical: 8 },
  number: { width: 24, fontSize: 15, lineHeight: 21, fontWeight: 'bold', fontStyle: 'italic', color: '$fontColor2' },
  playing: { width: 16, height: 16, marginRight: 6 },
  title: { flex: 1, fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  active: { color: '$themeColor' },
  length: { width: 70, fontSize: 12, lineHeight: 18, textAlign: 'right', color: '$grayDarkFont3' },
});
