import { useState } from 'react';
import { Text, View } from 'react-native';
import { TopWindow } from '../components/Modal/TopWindow';
import type { PopUpProps } from '../components/Overlay/showPopUp';
import { Picture } from '../components/Picture/Picture';
import { PressableOpacity } from '../components/Pressable/PressableOpacity';
import { openAppStore } from '../platform/openAppStore';
import { getLanguage, strings } from '../services/translations';
import { inEitherLanguage, type NameByLanguage } from '../services/translations/byLanguage';
import { FontStyles } from '../theme/fonts';
import { Pictures } from '../theme/morePictures';
import { createStyles } from '../theme/styleSheet';

interface Props extends PopUpProps {
  /** The member cannot put the update off. */
  immediateUpdate?: boolean;
  /** What is new, a line each. Anything but a list shows a general text. */
  updateDescription?: unknown;
}

/** Says that there is a newer version, and leads to the phone's store. */
export function AppVersionUpdate({ modalVisible = false, immediateUpdate, updateDescription, handleClose }: Props) {
  const [isOpen, setOpen] = useState(modalVisible);
  const [language] = useState(getLanguage);
  const lines = Array.isArray(updateDescription)
    ? (updateDescription as NameByLanguage[]).map((line) => inEitherLanguage(line, language))
    : [strings('common.update_desc')];

  const putOff = () => {
    setOpen(false);
    handleClose?.();
  };

  return (
    <TopWindow visible={isOpen} transparent animationType="fade">
      <View style={styles.mask}>
        <View style={styles.card}>
          <Picture source={Pictures.hotUpdateBg} contentFit="fill" style={styles.picture} />
          <View style={styles.body}>
            <Text accessibilityRole="header" style={styles.title}>
              {strings('common.update_title')}
            </Text>
            {lines.map((line) => (
              <Text key={line} style={styles.text}>
                {line}
              </Text>
            ))}
          </View>
          <View style={styles.buttons}>
            {!immediateUpdate && (
              <PressableOpacity testID="update_later" style={[styles.button, styles.half]} onPress={putOff}>
                <Text style={styles.later}>{strings('common.update_cancel')}</Text>
              </PressableOpacity>
            )}
            <PressableOpacity
              testID="update_now"
              style={[styles.button, immediateUpdate && styles.tall]}
              onPress={openAppStore}
            >
              <Text style={styles.now}>{strings('common.update_ok')}</Text>
            </PressableOpacity>
          </View>
        </View>
      </View>
    </TopWindow>
  );
}

const styles = createStyles({
  mask: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 30,
    backgroundColor: 'rgba(0,0,0,0.3)',
  },
  card: { width: '100%', maxWidth: 370 },
  picture: { width: '100%', aspectRatio: 315 / 150 },
  body: { padding: 15, paddingBottom: 20, backgroundColor: '$backgroundThirdColor' },
  title: { marginBottom: 15, fontSize: 19, fontFamily: FontStyles.type.bold, color: '$fontColor2' },
  text: { lineHeight: 20, color: '$grayDarkFont3' },
  buttons: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderColor: '$borderColor',
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    overflow: 'hidden',
    backgroundColor: '$backgroundThirdColor',
  },
  button: { flex: 1, height: 50, alignItems: 'center', justifyContent: 'center' },
  half: { borderRightWidth: 1, borderColor: '$borderColor' },
  tall: { height: 60 },
  later: { fontSize: 16, color: '$grayDarkFont3' },
  now: { fontSize: 16, color: '$themeColor' },
});
