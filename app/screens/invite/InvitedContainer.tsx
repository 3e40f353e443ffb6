/*
 * Lays out the upper part of the invitation page: a header picture, two ways to invite placed over
 * it, and a panel that shows the process and whatever the page adds. The link and voucher it
 * receives are passed unchanged to the scenes that the two buttons open. Positions and pictures
 * follow the window's width, so the buttons keep their place on the artwork.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { ifIphoneX } from '../../platform/screen';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { DRAWN_WIDTH, INVITE_GROUND } from './inviteStyles';
import type { Invitation } from './useInviteLink';

/**
 * The button's own height and the position of the link beneath it both come from this, so changing
 * it moves the two together.
 */
const BUTTON_HEIGHT = 52;

/** The picture of the page, with its rules and the way to invite by a poster. */
function InviteHeader(invitation: Invitation) {
  const { width } = useWindowDimensions();
  // A fragment adds no view, so the absolute parts are placed within the gradient of
  // InvitedContainer. The picture takes the full width, and its height keeps the drawn ratio of
  // 436 to DRAWN_WIDTH.
  return (
    <>
      <Picture source={Images.invite.invite_header} style={{ width, height: (436 / DRAWN_WIDTH) * width }} />
      <PressableOpacity style={styles.rules} onPress={() => openScene('rulesOfActivity')}>
        <Text style={styles.link}>{strings('invite.rules_activity')}</Text>
      </PressableOpacity>
      <PressableOpacity
        testID="invite_now"
        style={[styles.way, styles.button, { top: 1.01 * width }]}
        onPress={() => openScene('immediatelyInvitation', invitation)}
      >
        <Text style={styles.buttonText}>{strings('invite.invite_immediate')}</Text>
        <Picture source={Images.invite.invite_go} style={styles.go} />
      </PressableOpacity>
    </>
  );
}

/** The way to invite somebody who stands beside the member. */
function InviteButtons(invitation: Invitation) {
  const { width } = useWindowDimensions();
  // It starts where the button above ends: at a width of 400 the button's top is at 404, and this
  // one's is 52 lower, at 456.
  return (
    <PressableOpacity
      testID="invite_face_to_face"
      style={[styles.way, styles.faceToFace, { top: 1.01 * width + BUTTON_HEIGHT }]}
      onPress={() => openScene('faceInvitation', invitation)}
    >
      <Text style={styles.link}>{strings('invite.invite_f2f')}</Text>
    </PressableOpacity>
  );
}

/**
 * Apart from the children, the props are exactly an invitation, so the rest of them can be handed
 * on as one.
 */
interface Props extends Invitation {
  children: ReactNode;
}

/** The ways to invite somebody, and how it goes on from there, above what the page adds. */
export function InvitedContainer({ children, ...invitation }: Props) {
  // The children were split off in the parameters, so the scenes opened from here get just the
  // invitation as their params and no React nodes.
  useTheme();
  useLanguage();
  const { width } = useWindowDimensions();
  // Both sides of the process picture use this factor, which keeps its ratio: on a window twice as
  // wide as DRAWN_WIDTH it measures 622 by 160.
  const scale = width / DRAWN_WIDTH;
  return (
    <LinearGradient colors={INVITE_GROUND}>
      <InviteHeader {...invitation} />
      <InviteButtons {...invitation} />
      <View style={styles.panel}>
        <Picture source={Images.invite.invite_grain_bg} contentFit="cover" style={StyleSheet.absoluteFill} />
        <Picture source={Images.invite.invite_process} style={{ width: 311 * scale, height: 80 * scale }} />
        {children}
      </View>
    </LinearGradient>
  );
}

/**
 * Both buttons share the placing and the tilt in way, and each adds its own top when rendered,
 * since that depends on the window. The radius of 26 is half of BUTTON_HEIGHT and gives the button
 * round ends, so it has to follow if the height changes. The shadow fields serve iOS, and
 * elevation gives Android its shadow.
 */
const styles = createStyles({
  rules: { position: 'absolute', top: 0, right: 4, justifyContent: 'center', height: 44, paddingHorizontal: 12 },
  link: { fontSize: 14, lineHeight: 20, textDecorationLine: 'underline', color: ThemeColors.white },
  way: { position: 'absolute', alignSelf: 'center', transform: [{ rotate: '-3deg' }] },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    height: BUTTON_HEIGHT,
    paddingHorizontal: 28,
    borderRadius: 26,
    backgroundColor: '#FF8A3D',
    shadowColor: '#0A4E9B',
    shadowOffset: { width: 0, height: 6 },
    shadowOpacity: 0.25,
    shadowRadius: 12,
    elevation: 6,
  },
  buttonText: { fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: ThemeColors.white },
  go: { width: 24, height: 24, marginLeft: 10 },
  faceToFace: { justifyContent: 'center', height: 44, paddingHorizontal: 12 },
  panel: { alignItems: 'center', paddingTop: 56, paddingBottom: ifIphoneX(66, 40) },
});
