import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { useRef } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { ZoomablePicture } from '../components/ImageViewer/ZoomablePicture';
import type { seenPart } from '../components/ImageViewer/zoom';
import { WrapperModal } from '../components/Modal/WrapperModal';
import { showOverlay } from '../components/Overlay/overlay';
import { PressableOpacity } from '../components/Pressable/PressableOpacity';
import { strings } from '../services/translations';
import { ThemeColors } from '../theme/palette';
import { createStyles } from '../theme/styleSheet';
import type { PickedPicture } from './imagePicker';

type Part = ReturnType<typeof seenPart>;

interface Props {
  source: string;
  proportion: number;
  onDone: (part?: Part) => void;
}

/** The member moves the picture behind a frame; what is seen in it stays. */
function Cutter({ source, proportion, onDone }: Props) {
  const window = useWindowDimensions();
  const width = Math.min(window.width, 430, (window.height - 160) * proportion);
  const seen = useRef<Part>(undefined);
  return (
    <WrapperModal transparent visible animationType="fade" onRequestClose={() => onDone()}>
      <View style={styles.ground}>
        <View style={styles.frame}>
          <ZoomablePicture
            source={source}
            width={width}
            height={width / proportion}
            fit="cover"
            onMove={(part) => {
              seen.current = part;
            }}
          />
        </View>
        <View style={[styles.buttons, { width }]}>
          <PressableOpacity style={styles.button} onPress={() => onDone()}>
            <Text style={styles.text}>{strings('common.cancel')}</Text>
          </PressableOpacity>
          <PressableOpacity testID="cut_picture" style={styles.button} onPress={() => seen.current && onDone(seen.current)}>
            <Text style={[styles.text, styles.done]}>{strings('common.done')}</Text>
          </PressableOpacity>
        </View>
      </View>
    </WrapperModal>
  );
}

const askForPart = (source: string, proportion: number) =>
  new Promise<Part | undefined>((resolve) => {
    const entry = showOverlay(
      <Cutter
        source={source}
        proportion={proportion}
        onDone={(part) => {
          entry.remove();
          resolve(part);
        }}
      />,
    );
  });

/** The browser's picker cannot cut, so the member does it here. Nothing comes back when the member cancels. */
export async function cutPicture(picture: PickedPicture, size: { width: number; height: number }) {
  const part = await askForPart(picture.path, size.width / size.height);
  if (!part) return undefined;
  const cut = await ImageManipulator.manipulate(picture.path).crop(part).resize(size).renderAsync();
  const { uri } = await cut.saveAsync({ format: SaveFormat.JPEG });
  return { path: uri, mime: 'image/jpeg', ...size } satisfies PickedPicture;
}

const styles = createStyles({
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: ThemeColors.black000 },
  frame: { borderWidth: 1, borderColor: ThemeColors.white },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 24 },
  button: { alignItems: 'center', justifyContent: 'center', minWidth: 88, height: 44 },
  text: { fontSize: 16, color: ThemeColors.white },
  done: { fontWeight: '500', color: ThemeColors.theme },
});
