/*
 * Lets the member type a web address or take over a copied one, and hands the result to the caller
 * through getLinkUrl. Typed text goes through add, which checks it first, while a link from the
 * bubble goes straight to choose. Both ways meet in choose, which delivers the link and closes the
 * page. Leaving by the cross delivers nothing and calls inputFocus instead.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Keyboard, Text, View } from 'react-native';
import { LinkToolTip } from '../../components/AddFeed/LinkToolTip';
import { useCopiedLink } from '../../components/AddFeed/useCopiedLink';
import { CommonButton } from '../../components/button/CommonButton';
import { FormScroll } from '../../components/Form/FormScroll';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { ClearTextInput } from '../../components/TextInput/ClearTextInput';
import { useTheme } from '../../context/ThemeManager';
import { popScene } from '../../navigations/navigation';
import { useScene } from '../../navigations/useScene';
import { getSafeAreaInset } from '../../platform/screen';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { AddFeedLinkLinearGradientColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { showRootToast } from '../../utils/rootToast';
import { extractUrl } from '../../utils/webAddresses';

/**
 * The cross calls inputFocus and a chosen link calls getLinkUrl, so one way out through these
 * controls never triggers both callbacks.
 */
export interface AddFeedLinkParams {
  /** Receives the chosen link. */
  getLinkUrl: (link: string) => void;
  /** The link that is attached already. */
  defaultUrl?: string;
  /** Called when the member leaves without one. */
  inputFocus: () => void;
}

/** Asks for the link of a new post. */
export default function AddFeedLink({ getLinkUrl, defaultUrl = '', inputFocus }: AddFeedLinkParams) {
  useTheme();
  // The attached link is only the starting value. A later change of defaultUrl does not replace
  // what stands in the field.
  const [text, setText] = useState(defaultUrl);
  const { copied, forget } = useCopiedLink();
  const scene = useScene();
  // Blanks alone count as empty: three spaces give '', which disables the button and makes the
  // submit key do nothing.
  const typed = text.trim();

  const choose = (link: string) => {
    // An iPhone asks before it pastes, and the member may answer after leaving the page.
    if (!scene.isShown()) return;
    // The caller gets the link before the page closes. A page that is no longer shown gets to
    // neither step.
    getLinkUrl(link);
    scene.close();
  };
  const add = () => {
    // An attached link that was left unchanged is accepted as it stands, without extractUrl. From
    // other text the first entry that extractUrl returns is used. If it returns null or undefined,
    // the empty array leaves link undefined, so the toast appears and the page stays open for a
    // correction.
    const [link] = typed === defaultUrl ? [defaultUrl] : (extractUrl(typed) ?? []);
    if (link) choose(link);
    else showRootToast(strings('feeds.wrong_url'), true);
  };
  const close = () => {
    popScene();
    inputFocus();
  };
  // React Native asks the deepest view first, so a touch that a child claims, such as one on the
  // button, does not get here. Returning false keeps the sheet from claiming the touch itself: it
  // only reacts to it.
  const touchBeside = () => {
    Keyboard.dismiss();
    forget();
    return false;
  };

  return (
    <LinearGradient colors={AddFeedLinkLinearGradientColors} style={styles.ground}>
      <View style={styles.sheet} onStartShouldSetResponder={touchBeside}>
        <PressableOpacity
          testID="close_add_link"
          accessibilityLabel={strings('common.close')}
          style={styles.close}
          onPress={close}
        >
          <Picture source={Images.nav.close} style={styles.closeIcon} />
        </PressableOpacity>
        <FormScroll contentContainerStyle={styles.body}>
          <Text accessibilityRole="header" style={styles.title}>
            {strings('feeds.addLink')}
          </Text>
          <Text style={styles.description}>{strings('feeds.addLinkDesc')}</Text>
          <View style={styles.field} testID="add_feed_link_input">
            {copied && <LinkToolTip copied={copied} containerStyle={styles.tip} toolTipPress={choose} />}
            <ClearTextInput
              autoFocus
              autoCapitalize="none"
              autoCorrect={false}
              keyboardType="url"
              accessibilityLabel={strings('feeds.addLink')}
              value={text}
              placeholder={strings('feeds.addLinkPlaceholder')}
              container={styles.inputBox}
              style={styles.input}
              onChangeText={(next) => {
                setText(next);
                // Typing has the same effect on the copied link as a touch beside the field.
                forget();
              }}
              onSubmitEditing={() => typed && add()}
            />
          </View>
          <CommonButton testID="add_feed_link_button" disabled={!typed} containerStyle={styles.add} onPress={add}>
            {strings('common.add')}
          </CommonButton>
        </FormScroll>
      </View>
    </LinearGradient>
  );
}

/**
 * The inset is read once, when the module loads, and 40 is added to it: an inset of 47 puts the
 * sheet 87 below the top.
 */
const styles = createStyles({
  ground: { flex: 1, paddingTop: getSafeAreaInset().top + 40 },
  sheet: {
    flex: 1,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: '$backgroundThirdColor',
  },
  close: {
    position: 'absolute',
    top: 6,
    right: 6,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
  },
  closeIcon: { width: 24, height: 24 },
  body: { paddingHorizontal: 24, paddingVertical: 64 },
  title: { fontSize: 24, lineHeight: 32, fontWeight: '500', color: '$fontColor' },
  description: { marginTop: 8, fontSize: 13, lineHeight: 19, color: '$grayDarkFont3' },
  // Room for the bubble above the field.
  field: { marginTop: 72 },
  tip: { position: 'absolute', bottom: 54 },
  inputBox: { backgroundColor: '$whiteF6AndDarkFont7' },
  // At the right stands the cross that empties the field.
  input: { paddingLeft: 20 },
  add: { flex: 0, height: 44, marginTop: 32, borderRadius: 22 },
});
