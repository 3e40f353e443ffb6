import { type Ref, useRef, useState } from 'react';
import { PanResponder, Platform, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { captureView, prepareCapture } from '../../platform/viewCapture';
import { strings } from '../../services/translations';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { ShownError } from '../../utils/shownError';
import { useHandle } from '../../utils/useHandle';
import { useNewest } from '../../utils/useNewest';
import { CapturableView } from '../Picture/CapturableView';
import { Picture } from '../Picture/Picture';
import { pathOfStroke } from './penStroke';

export interface SignaturePadHandle {
  clear(): void;
  /** The drawing as a data address. */
  read(): Promise<string>;
}

interface Props {
  ref?: Ref<SignaturePadHandle>;
  /** The signature shown at first, which can be added to or cleared. */
  initial?: string;
  penColor: string;
  onDraw: () => void;
}

const LONGEST_CAPTURE = 2000;
const failLater = () =>
  new Promise<never>((_resolve, reject) => {
    setTimeout(() => reject(new ShownError(strings('profile.signature_unread'))), LONGEST_CAPTURE);
  });

type Touch = { x: number; y: number };

/** Takes a signature that is written with a finger or the mouse. */
export function SignaturePad({ ref, initial = '', penColor, onDraw }: Props) {
  const surface = useRef<View>(null);
  const [ground, setGround] = useState(initial);
  const [strokes, setStrokes] = useState<readonly string[]>([]);
  const [touches, setTouches] = useState<readonly Touch[]>([]);
  const now = useNewest({ touches, onDraw });

  useHandle(ref, () => ({
    clear() {
      setGround('');
      setStrokes([]);
    },
    async read() {
      await prepareCapture();
      return `data:image/png;base64,${await Promise.race([captureView(surface.current!), failLater()])}`;
    },
  }));

  // oxlint-disable-next-line react/refs -- the handlers run on touches, not now
  const [pen] = useState(() => {
    const lift = () => {
      const drawn = now.current.touches;
      if (drawn.length) setStrokes((held) => [...held, pathOfStroke(drawn)]);
      setTouches([]);
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: ({ nativeEvent: { locationX, locationY } }) => {
        setTouches([{ x: locationX, y: locationY }]);
        now.current.onDraw();
      },
      onPanResponderMove: (_event, { dx, dy }) =>
        setTouches((held) => (held.length ? [...held, { x: held[0].x + dx, y: held[0].y + dy }] : held)),
      onPanResponderRelease: lift,
      onPanResponderTerminate: lift,
    });
  });

  return (
    <View testID="signature_pad" style={styles.pad} {...pen.panHandlers}>
      <CapturableView ref={surface} style={styles.surface}>
        {Boolean(ground) && (
          <Picture
            source={ground}
            tintColor={styleVariable('$fontColor') as string}
            cachePolicy="none"
            style={styles.ground}
          />
        )}
        <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
          {[...strokes, touches.length ? pathOfStroke(touches) : ''].map(
            (path, place) => path && <Path key={place} d={path} fill={penColor} />,
          )}
        </Svg>
      </CapturableView>
    </View>
  );
}

const styles = createStyles({
  pad: { flex: 1, userSelect: 'none', ...(Platform.OS === 'web' && ({ touchAction: 'none' } as object)) },
  surface: { flex: 1, pointerEvents: 'none' },
  ground: { width: '100%', height: '100%' },
});
