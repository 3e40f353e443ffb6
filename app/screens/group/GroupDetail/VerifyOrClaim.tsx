/*
 * Shows a dialog that sends the member either to edit their basic details or to claim the
 * institution's page. The parent owns mode, which both opens the dialog and picks its content; the
 * dialog keeps a copy of the last mode for the time when mode is already gone. The mask, the cross
 * and the main button all end in onClose, after which the parent has to clear mode.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { MaskedModal } from '../../../components/Modal/MaskedModal';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import { strings } from '../../../services/translations';
import { claimGroup } from '../../../state/group/actions';
import { Images } from '../../../theme/images';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';

/** Members verify who they are before they can claim a page. */
export type VerifyOrClaimMode = 'verify' | 'claim';

interface Props {
  gId: string;
  /** The dialog shows while there is one. */
  mode?: VerifyOrClaimMode;
  /**
   * Must clear mode in the parent, since visible is derived from it.
   */
  onClose: () => void;
}

/** Invites a member to look after the page of the institution. */
export function VerifyOrClaim({ gId, mode, onClose }: Props) {
  useTheme();
  const dispatch = useDispatch();
  // While the dialog fades, it still says what it said.
  const [shown, setShown] = useState<VerifyOrClaimMode>('claim');
  // Setting state during render makes React run this component again at once, before its children,
  // so the old text is not seen. The comparison ends the loop. For example, mode "verify" turns
  // shown from "claim" to "verify"; when mode becomes undefined, shown stays "verify" until the
  // next opening.
  if (mode && mode !== shown) setShown(mode);
  const isVerify = shown === 'verify';

  // Goes by shown, as the texts do, so the button does what its label says even while the dialog
  // fades.
  const press = () => {
    if (isVerify) openScene('editBaseInfo');
    else dispatch(claimGroup(gId));
    // Closes straight away, without waiting for the outcome of the claim.
    onClose();
  };
  // The tips use their own text as keys, so the three must differ. In the button the gradient
  // comes before the text, because later siblings are drawn on top.
  return (
    <MaskedModal visible={Boolean(mode)} animationType="fade" style={styles.mask} onPressMask={onClose}>
      <View style={styles.panel}>
        <Picture
          source={isVerify ? Images.group.verify : Images.group.claim}
          contentFit="cover"
          style={styles.picture}
        />
        <PressableOpacity
          testID="verify_or_claim_close"
          accessibilityLabel={strings('common.close')}
          style={styles.close}
          onPress={onClose}
        >
          <Picture source={Images.nav.close} tintColor={ThemeColors.white} style={styles.cross} />
        </PressableOpacity>
        <View style={styles.texts}>
          <Text style={styles.lead}>{isVerify ? strings('group.auth_tip') : strings('group.claim_tip')}</Text>
          {[strings('group.tip1'), strings('group.tip2'), strings('group.tip3')].map((tip) => (
            <View key={tip} style={styles.tip}>
              <View style={styles.dot} />
              <Text style={styles.tipText}>{tip}</Text>
            </View>
          ))}
        </View>
        <PressableOpacity testID="verify_or_claim" style={styles.button} onPress={press}>
          <LinearGradient
            colors={['#49D4F4', '#00B7E1']}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={StyleSheet.absoluteFill}
          />
          <Text numberOfLines={1} style={styles.buttonText}>
            {isVerify ? strings('group.authentication') : strings('group.apply')}
          </Text>
        </PressableOpacity>
      </View>
    </MaskedModal>
  );
}

/**
 * The cross is taken out of the layout and laid over the corner of the picture, which is as wide
 * as the panel. Hidden overflow cuts the picture to the panel's round corners, and the gradient to
 * the button's.
 */
const styles = createStyles({
  mask: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  panel: {
    alignItems: 'center',
    width: 338,
    minHeight: 300,
    maxHeight: 520,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: '$backgroundThirdColor',
  },
  picture: { width: 338, height: 160 },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { width: 30, height: 30 },
  texts: { alignSelf: 'stretch', paddingTop: 20, paddingHorizontal: 24 },
  lead: { marginBottom: 20, fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  tip: { flexDirection: 'row', marginBottom: 10 },
  dot: { width: 6, height: 6, marginTop: 7, marginRight: 10, borderRadius: 3, backgroundColor: '#F8C94B' },
  tipText: { flex: 1, fontSize: 14, lineHeight: 20, color: '$grayDarkFont2' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 235,
    height: 44,
    marginTop: 14,
    marginBottom: 24,
    borderRadius: 22,
    overflow: 'hidden',
  },
  buttonText: { paddingHorizontal: 12, fontSize: 16, color: ThemeColors.white },
});
