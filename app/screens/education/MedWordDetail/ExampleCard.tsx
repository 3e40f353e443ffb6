import { useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { ImagePreview } from '../../../components/ImageViewer/ImagePreview';
import { PreViewImage } from '../../../components/ImageViewer/PreViewImage';
import { Audio } from '../../../components/MedicalEnglish/Audio';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { strings } from '../../../services/translations';
import type { MedWordDetail } from '../../../state/medicalEnglish/medWord';
import { buildAudio, buildMedWordImg } from '../../../state/medicalEnglish/medWordConstants';
import { createStyles } from '../../../theme/styleSheet';
import { sectionStyles } from './sectionStyles';

type Props = Pick<MedWordDetail, 'Examples' | 'ImageFileName' | 'ImageDescription'>;

function Legend({ ImageFileName, ImageDescription }: Props) {
  const width = useWindowDimensions().width - 32;
  const [visible, setVisible] = useState(false);
  const address = buildMedWordImg(ImageFileName);
  return (
    <>
      {Boolean(ImageFileName && ImageDescription) && (
        <Text accessibilityRole="header" style={[sectionStyles.title, styles.legend]}>
          {strings('medWord.legend')}
        </Text>
      )}
      {Boolean(ImageFileName) && (
        <PressableOpacity
          testID="word_picture"
          accessibilityLabel={ImageDescription || strings('medWord.legend')}
          opacity={0.8}
          style={styles.picture}
          onPress={() => setVisible(true)}
        >
          <PreViewImage source={address} style={{ width, height: (187 * width) / 343, borderRadius: 8 }} />
        </PressableOpacity>
      )}
      {Boolean(ImageDescription) && <Text style={styles.caption}>{ImageDescription}</Text>}
      <ImagePreview
        source={{ uri: address }}
        url={address}
        showDownload
        visible={visible}
        close={() => setVisible(false)}
      />
    </>
  );
}

/** How a word is used, to read, to hear and to see. */
export function ExampleCard({ Examples, ...picture }: Props) {
  useTheme();
  if (!Examples?.length) return null;
  return (
    <View style={sectionStyles.section}>
      <Text accessibilityRole="header" style={sectionStyles.title}>
        {strings('medWord.examples')}
      </Text>
      {Examples.map(({ English = '', Chinese, Audio: file }, index) => (
        <View key={index} style={styles.example}>
          <Audio url={buildAudio(file)} sentence={English} containerStyle={styles.sound} />
          <View style={styles.sentences}>
            <Text selectable style={sectionStyles.text}>{`${index + 1}. ${English}`}</Text>
            <Text selectable style={styles.translation}>
              {Chinese}
            </Text>
          </View>
        </View>
      ))}
      <Legend {...picture} />
    </View>
  );
}

const styles = createStyles({
  example: { flexDirection: 'row', marginBottom: 12 },
  sound: { height: 24, justifyContent: 'center' },
  sentences: { flex: 1, marginLeft: 10 },
  translation: { fontSize: 14, lineHeight: 22, color: '$commonDarkFont2' },
  legend: { marginTop: 12 },
  picture: { marginTop: 4 },
  caption: { marginTop: 10, fontSize: 13, lineHeight: 18, textAlign: 'center', color: '$commonDarkFont2' },
});
