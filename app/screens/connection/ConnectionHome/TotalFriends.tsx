/*
 * Shows the number of friends as a way into the friends list, and beside it, for signed-in members
 * with the locale `Country.CN`, a button that imports contacts. The number is only read from the
 * store here; the screen around it requests it. Both presses are wrapped in `authDecorator`. An
 * import passes through the permission prompt, then on Android through the system permission, and
 * only then opens.
 */
import { Platform, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { checkPermissions } from '../../../components/PermissionPrompt/permissionPrompts';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { authDecorator } from '../../../navigations/authDecorator';
import { openScene } from '../../../navigations/navigation';
import { requestAndroidPermission } from '../../../platform/androidPermissions';
import { Country } from '../../../services/constants/locale';
import { ANDROID_GRANT_PERMISSION_ENUM } from '../../../services/constants/permissions';
import { isAuthUser, session } from '../../../services/session';
import { strings } from '../../../services/translations';
import { fromProfileToContact } from '../../../state/connection/actions';
import type { RootState } from '../../../state/rootReducer';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { useImportContact } from '../useImportContact';

/**
 * The same permission is named to the prompt and to the Android request, so the two must stay in
 * step.
 */
const { READ_CONTACTS } = ANDROID_GRANT_PERMISSION_ENUM;

/** The number of friends, which leads to them, and the way to find more of them. */
export function TotalFriends() {
  useTheme();
  useLanguage();
  const dispatch = useDispatch();
  // Follows the store, so the text changes as soon as a new number arrives.
  const friendNum = useSelector(({ connection }: RootState) => connection.friendNum);
  const openFriends = authDecorator(() => {
    // Set before the scene opens, so the contacts list finds the flag cleared from its first
    // render.
    dispatch(fromProfileToContact(false));
    openScene('contactsList', {});
  });
  const openImport = useImportContact();
  // Runs only as the callback of the permission prompt, not directly from the press.
  const importIfAllowed = async () => {
    // On other platforms the first test is already true, so nothing is requested here and the
    // import opens. On Android the answer is awaited, and a refusal ends the press without opening
    // anything.
    if (Platform.OS !== 'android' || (await requestAndroidPermission(READ_CONTACTS))) openImport();
  };
  // `checkPermissions` gets the text that explains the need for contacts, and the import as a
  // follow-up. The follow-up is async and its promise is dropped, so nothing waits for it.
  const addFriends = authDecorator(() =>
    checkPermissions(READ_CONTACTS, strings('contact.allow_contacts'), () => void importIfAllowed()),
  );
  return (
    <View style={styles.row}>
      <PressableOpacity testID="total_friends_entry" style={styles.part} onPress={openFriends}>
        <Picture source={Images.contact.friend} style={styles.icon} />
        <Text style={styles.text}>{`${friendNum} ${strings('contact.countFriends')}`}</Text>
        <Picture source={Images.arrow.profile_label_right_arrow} style={styles.arrow} />
      </PressableOpacity>
      {session.user.locale === Country.CN && isAuthUser() && (
        <PressableOpacity testID="add_friends" style={styles.part} onPress={addFriends}>
          <Picture source={Images.contact.addFriend} style={styles.icon} />
          <Text style={[styles.text, styles.add]}>{strings('contact.add_contacts')}</Text>
        </PressableOpacity>
      )}
    </View>
  );
}

/**
 * Both parts share one row of 48 and are pushed to its ends; when the import button is absent, the
 * count stands alone on the left.
 */
const styles = createStyles({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: 48,
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  part: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 20, height: 20, marginRight: 8 },
  text: { fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  add: { color: '$themeColor' },
  arrow: { width: 16, height: 16, marginLeft: 4 },
});
