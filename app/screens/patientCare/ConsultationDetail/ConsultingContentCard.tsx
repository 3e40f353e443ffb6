/*
 * Shows the description of the patient's problem and, if there are pictures, a grid of them with
 * three to a row. One list of addresses feeds both the thumbnails and the `photo` scene, so a tap
 * opens that scene at the picture tapped.
 */
import { Text, View } from 'react-native';
import { PreViewImage } from '../../../components/ImageViewer/PreViewImage';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { openScene } from '../../../navigations/navigation';
import { config } from '../../../services/config';
import { strings } from '../../../services/translations';
import { FontStyles } from '../../../theme/fonts';
import { ScreenMetrics } from '../../../theme/metrics';
import { createStyles } from '../../../theme/styleSheet';

interface Props {
  pictures?: readonly string[];
  description?: string;
  /** The folder of the pictures. */
  dateBucket?: string;
}

const GAP = 12;
/**
 * Worked out once, when the module loads. A screen 375 wide gives (375 - 66) / 3 = 103, and three
 * cells with two gaps take 333 of the 343 between the card's paddings, so a row holds three.
 */
const width = (ScreenMetrics.screen.width - 66) / 3;
/**
 * Keeps the ratio of 103 to 78 at other widths: a screen 360 wide gives cells of 98 by about 74.
 */
const cell = { width, height: (width * 78) / 103 };

/** The patient's question with its pictures. */
export function ConsultingContentCard({ pictures, description, dateBucket }: Props) {
  // Anything that isn't an array, a missing field included, becomes an empty list, and the grid is
  // left out.
  const names = Array.isArray(pictures) ? (pictures as string[]) : [];
  // Keeps the order of the names, since the index of a thumbnail is also used as the position in
  // this list.
  const mediaList = names.map((name) => ({ url: `${config.staticConsultation}${dateBucket}/${name}` }));
  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        {strings('patient.problem_desc')}
      </Text>
      <Text selectable style={styles.text}>
        {description}
      </Text>
      {mediaList.length > 0 && (
        <View style={styles.grid}>
          {mediaList.map(({ url }, initialIndex) => (
            <PressableOpacity
              key={url}
              testID={`consultation_picture_${initialIndex}`}
              accessibilityLabel={`${strings('common.picture')} ${initialIndex + 1}`}
              onPress={() => openScene('photo', { mediaList, initialIndex })}
            >
              <PreViewImage source={url} width={width} style={[cell, styles.picture]} />
            </PressableOpacity>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = createStyles({
  card: { paddingVertical: 14, paddingHorizontal: 16, backgroundColor: '$backgroundThirdColor' },
  title: { marginBottom: 8, ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: '$fontColor' },
  text: { fontSize: 15, lineHeight: 23, color: '$fontColor2' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, marginTop: GAP },
  picture: { borderRadius: 4 },
});
