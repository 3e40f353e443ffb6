/*
 * Takes a signature on a drawing pad in landscape and saves it. The pad starts from the stored
 * picture unless init is set. Drawing or clearing marks the page as changed, and that flag is
 * handed to the leave function behind the navigation bar's left button. Saving reads the drawing
 * through the pad's ref, sends it, and closes the page only when the request is done.
 */
import { useEffect, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';
import { SignaturePad, type SignaturePadHandle } from '../../components/Authentication/SignaturePad';
import { useAskedLeave } from '../../components/Form/useAskedLeave';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { checkIsDark, useTheme } from '../../context/ThemeManager';
import { useScene } from '../../navigations/useScene';
import { lockToLandscape, lockToPortrait } from '../../platform/orientation';
import { ifIphoneX } from '../../platform/screen';
import { strings } from '../../services/translations';
import { setSignature } from '../../state/profile/actions';
import { ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { useSending } from '../../utils/useSending';

/**
 * Dark grey ink would hardly show on a dark page, so the dark theme draws in translucent white.
 */
const penColor = { light: '#333', dark: 'rgba(255,255,255,0.6)' };

/** Where the doctor signs, with the phone held sideways. `init`: there is no signature yet. */
export default function CreateSignature({ init }: { init?: boolean }) {
  const dark = checkIsDark(useTheme());
  const dispatch = useDispatch();
  const { close } = useScene();
  // useState keeps the value of the first render, so a picture that reaches the store later does
  // not change what the pad was given to start from.
  const [stored] = useState(useSelector(({ profile }: RootState) => profile.signatureImg));
  const [hasChanged, setChanged] = useState(false);
  // Held sideways, the phone has its camera and Android's buttons there.
  const { left: paddingLeft, right: paddingRight } = useSafeAreaInsets();
  const pad = useRef<SignaturePadHandle>(null);
  const leave = useAskedLeave(hasChanged);

  // The returned function runs on unmount, so portrait comes back however the page is left.
  useEffect(() => {
    lockToLandscape();
    return lockToPortrait;
  }, []);

  const [save] = useSending(async () => {
    // The ref is set by now, because the button that calls save is rendered together with the pad.
    // If read fails, the lines below do not run: nothing is sent and the page stays open.
    const drawing = await pad.current!.read();
    // Calls close directly and not leave, since the changes have just been saved and need no
    // question.
    if ((await ask(dispatch, setSignature(drawing))) === 'done') close();
  });
  // Clearing counts as a change too, as it can take the stored signature off the pad.
  const clear = () => {
    pad.current?.clear();
    setChanged(true);
  };

  return (
    <View style={[styles.page, { paddingLeft, paddingRight }]}>
      <CommonNavBar title={strings('profile.signature_title')} onPressLeft={leave} />
      <SignaturePad
        ref={pad}
        initial={init ? '' : stored}
        penColor={dark ? penColor.dark : penColor.light}
        onDraw={() => setChanged(true)}
      />
      <View style={styles.buttons}>
        <PressableOpacity testID="signature_clear" style={styles.button} onPress={clear}>
          <Text style={styles.text}>{strings('profile.clear')}</Text>
        </PressableOpacity>
        <PressableOpacity testID="signature_save" style={[styles.button, styles.save]} onPress={save}>
          <Text style={[styles.text, styles.saveText]}>{strings('common.save')}</Text>
        </PressableOpacity>
      </View>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 12,
    paddingTop: 10,
    paddingHorizontal: 16,
    paddingBottom: ifIphoneX(24, 10),
    borderTopWidth: 0.5,
    borderTopColor: '$borderColor2',
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 96,
    height: 40,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: '$borderColor2',
    borderRadius: 4,
  },
  text: { fontSize: 16, color: '$fontColor2' },
  save: { borderColor: '$btnTheme', backgroundColor: '$btnTheme' },
  saveText: { color: ThemeColors.white },
});
