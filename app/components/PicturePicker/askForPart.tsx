import { useRef } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { strings } from '../../services/translations';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import type { seenPart } from '../ImageViewer/zoom';
import { ZoomablePicture } from '../ImageViewer/ZoomablePicture';
import { WrapperModal } from '../Modal/WrapperModal';
import { type OverlayEntry, showOverlay } from '../Overlay/overlay';
import { PressableOpacity } from '../Pressable/PressableOpacity';

type Part = ReturnType<typeof seenPart>;

interface Props {
  source: string;
  proportion: number;
  onDone: (part?: Part) => void;
  onError: () => void;
}

/** The member moves the picture behind a frame; what is seen in it stays. */
function Cutter({ source, proportion, onDone, onError }: Props) {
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
            onError={onError}
            onMove={(part) => {
              seen.current = part;
            }}
          />
        </View>
        <View style={[styles.buttons, { width }]}>
          <PressableOpacity style={styles.button} onPress={() => onDone()}>
            <Text style={styles.text}>{strings('common.cancel')}</Text>
          </PressableOpacity>
          <PressableOpacity
            testID="cut_picture"
            style={styles.button}
            onPress={() => seen.current && onDone(seen.current)}
          >
            <Text style={[styles.text, styles.done]}>{strings('common.done')}</Text>
          </PressableOpacity>
        </View>
      </View>
    </WrapperModal>
  );
}

/** Lets the member choose the part of a picture to keep, and yields nothing when the member cancels. */
export function askForPart(source: string, proportion: number) {
  let entry: OverlayEntry;
  return new Promise<Part | undefined>((resolve, reject) => {
    const fail = () => reject(new Error('The file holds no picture that can be shown'));
    const leave = () => resolve(undefined);
    entry = showOverlay(<Cutter source={source} proportion={proportion} onDone={resolve} onError={fail} />, {
      onLeft: leave,
    });
  }).finally(() => entry.remove());
}

const styles = createStyles({
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: ThemeColors.black000 },
  frame: { borderWidth: 1, borderColor: ThemeColors.white },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 24 },
  button: { alignItems: 'center', justifyContent: 'center', minWidth: 88, height: 44 },
  text: { fontSize: 16, color: ThemeColors.white },
  done: { fontWeight: '500', color: ThemeColors.theme },
});
