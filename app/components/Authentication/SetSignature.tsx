import { useState } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { ImagePreview } from '../ImageViewer/ImagePreview';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { paperStyles } from './paperStyles';

interface Props {
  signatureId?: string;
  signatureImg?: string;
  editable: boolean;
  /** Opens the page on which it is written. */
  onPress: () => void;
}

/** The doctor's signature. It shows in the colour of the text, in whichever mode it was written. */
export function SetSignature({ signatureId, signatureImg, editable, onPress }: Props) {
  useTheme();
  const [isPreviewed, setPreviewed] = useState(false);
  if (!editable && !signatureImg) return null;
  const ink = styleVariable('$fontColor') as string;

  return (
    <View style={paperStyles.block}>
      <Text style={[paperStyles.title, !editable && paperStyles.quiet]}>{strings('profile.set_signature_title')}</Text>
      <PressableOpacity
        testID="set_signature"
        accessibilityLabel={strings('profile.set_signature_title')}
        style={styles.tile}
        onPress={editable ? onPress : () => setPreviewed(true)}
      >
        {signatureId ? (
          <Picture source={signatureImg} tintColor={ink} cachePolicy="none" style={styles.signature} />
        ) : (
          <>
            <Picture source={Images.profile.set_signature} style={styles.icon} />
            <Text style={styles.tileText}>{strings('me.setting')}</Text>
          </>
        )}
      </PressableOpacity>
      <Text style={paperStyles.tip}>{strings('profile.signature_tip')}</Text>
      <ImagePreview
        source={signatureImg}
        cachePolicy="none"
        visible={isPreviewed}
        close={() => setPreviewed(false)}
        overlayStyle={styles.ground}
        tintColor={ink}
        imageStyle={styles.large}
      />
    </View>
  );
}

const styles = createStyles({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 70,
    height: 70,
    borderRadius: 4,
    backgroundColor: '$uploadBtnBack',
  },
  signature: { width: 62, height: 62 },
  icon: { width: 24, height: 24 },
  tileText: { marginTop: 4, fontSize: 12, color: '$commonDarkFont2' },
  ground: { justifyContent: 'center', backgroundColor: '$backgroundFifthColor' },
  large: { flex: 0, width: '100%', height: 200, margin: 'auto' },
});
