/*
 * Shows the member's invitation counts on a picture panel, with a way to the list of invited
 * friends and another to the gift store. The counts are requested when the panel is used, and
 * their entries are drawn in the order in which they arrive, with a separator before all but the
 * first. Until there is at least one entry a placeholder fills the panel instead. Sizes are shares
 * of the window's width, so that the panel and what lies on it grow together.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { Placeholder, PlaceholderBlock } from '../../components/CustomPlaceholder/Placeholder';
import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { MustFit } from '../../platform/mustFit';
import { api } from '../../services/api';
import { strings, type TextKey } from '../../services/translations';
import type { InviteeNumbers } from '../../state/connection/serverRequests';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

/**
 * The Record type demands a text for each key of InviteeNumbers. The order here has no effect on
 * the screen, as the columns follow the answer. A name that is not listed here still gets its
 * column and number, but no label.
 */
const labels: Record<keyof InviteeNumbers, TextKey> = {
  Waiting: 'invite.waiting_verified',
  Total: 'invite.invitation_total',
  Verified: 'invite.successful_invitation',
};

/**
 * Three grey bars on the same panel, so the page does not jump when the counts replace them.
 */
const InviteNumberPlaceholder = () => (
  <Placeholder
    animate="fade"
    style={styles.placeholder}
    shapes={[0, 1, 2].map((row) => (
      <PlaceholderBlock key={row} height={30} style={styles.awaited} />
    ))}
  />
);

/** How many have been invited, in the server's order, and what the points for it can buy. */
export function NumberOfInvitations() {
  // Neither result is used; both calls let the panel render again, for a new theme or for texts in
  // another language.
  useTheme();
  useLanguage();
  // Read through the hook rather than once at load, so that turning the device or resizing the
  // window lays the panel out anew. A width of 400 gives a panel of 378.4 by 352.
  const { width } = useWindowDimensions();
  const { data } = useApiRequest(api.getMyInviteeNumbers);
  // Missing data becomes an empty list, and so does an answer without entries: both leave the
  // placeholder standing. A count of 0 is still an entry and is shown as 0.
  const counts = Object.entries(data ?? {});
  // Length of the dashed line, used for the Svg and for the end of the Line, so that the dashes
  // are not cut off. The Svg is 1 high and the line runs at 0.5, which keeps a stroke of width 1
  // wholly inside it.
  const rule = 0.821 * width;
  return (
    <MustFit value>
      <View style={[styles.panel, { width: 0.946 * width, height: 0.88 * width }]}>
        <Picture source={Images.invite.invite_bottom_bg} style={StyleSheet.absoluteFill} />
        {counts.length === 0 ? (
          <InviteNumberPlaceholder />
        ) : (
          <>
            <Text style={styles.title}>{strings('invite.my_invite')}</Text>
            <PressableOpacity
              testID="invited_friends"
              style={[styles.counts, { height: 0.333 * width - TITLE_HEIGHT }]}
              onPress={() => openScene('friendsInvited')}
            >
              {counts.map(([name, count], index) => (
                <Fragment key={name}>
                  {index > 0 && <View style={styles.separator} />}
                  <View style={styles.count}>
                    <View style={styles.labelBox}>
                      <Text style={styles.label}>
                        {name in labels && strings(labels[name as keyof InviteeNumbers])}
                      </Text>
                    </View>
                    <Text style={styles.number}>{String(count)}</Text>
                  </View>
                </Fragment>
              ))}
            </PressableOpacity>
            <Svg width={rule} height={1} style={styles.rule}>
              <Line x1={0} y1={0.5} x2={rule} y2={0.5} stroke={ThemeColors.c2Weak} strokeDasharray="6 3" />
            </Svg>
            <PressableOpacity
              testID="points_centre"
              accessibilityLabel={strings('point.pointCenter')}
              style={styles.points}
              onPress={() => openScene('giftStore')}
            >
              <Picture
                source={Images.invite.invite_icon_open_point}
                style={{ width: 0.781 * width, height: 0.392 * width }}
              />
            </PressableOpacity>
          </>
        )}
      </View>
    </MustFit>
  );
}

/**
 * Subtracted from the height of the counts, so title and counts together take 0.333 of the width:
 * at 400 that is 133.2, of which 93.2 are left for the counts. As lineHeight of the title it also
 * centres the text vertically. It has to stand above the styles, which read it while the module
 * loads; the component reads it later, when it renders.
 */
const TITLE_HEIGHT = 40;

// The panel is white in both modes.
const styles = createStyles({
  panel: { alignItems: 'center', marginTop: 32 },
  placeholder: { alignSelf: 'stretch', paddingTop: 72, paddingHorizontal: 24 },
  awaited: { marginBottom: 12, borderRadius: 15, backgroundColor: ThemeColors.whiteF5 },
  title: {
    height: TITLE_HEIGHT,
    fontSize: 15,
    lineHeight: TITLE_HEIGHT,
    fontWeight: '500',
    color: ThemeColors.colorD95,
  },
  counts: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', paddingHorizontal: 8 },
  count: { flex: 1, alignItems: 'center' },
  // The numbers stand side by side, also below labels of two lines.
  labelBox: { minHeight: 32, justifyContent: 'flex-end', paddingHorizontal: 6 },
  label: { fontSize: 12, lineHeight: 16, textAlign: 'center', color: ThemeColors.common },
  number: { marginTop: 4, fontSize: 24, lineHeight: 30, fontWeight: 'bold', color: ThemeColors.black },
  separator: { width: StyleSheet.hairlineWidth, height: 32, backgroundColor: ThemeColors.garyD9 },
  // A browser would draw it below the panel otherwise.
  rule: { position: 'relative' },
  points: { marginTop: 'auto', marginBottom: 16 },
});
