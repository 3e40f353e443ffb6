/*
 * Lists the settings as rows that lead to other scenes, with the push switch between two groups of
 * them and the log-out row at the end. Theme, visitor state and push state come from the store.
 * Logging out is the one step with a condition: the press first gathers what would be lost, and
 * dispatches at once if there is nothing, or else leaves the decision to a dialog.
 */
import { ScrollView, Text, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { ThemeSwitch } from '../../components/button/ThemeSwitch';
import { ShowConfirmDialog } from '../../components/ConfirmDialog/ShowConfirmDialog';
import { EachNav } from '../../components/Control/EachNav';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import type { SceneKey } from '../../navigations/sceneTable';
import { getSafeAreaInset } from '../../platform/screen';
import { THEME_MODE_SETTING } from '../../services/constants/theme';
import { strings, type TextKey } from '../../services/translations';
import { logout, setBlockPusher } from '../../state/accounts/actions';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { unsentThings } from './unsentThings';

type Row = [title: TextKey, route: SceneKey];
/**
 * The order here is the order on the screen. Each route also serves as the React key of its row,
 * so a route may stand only once within a list.
 */
const aboveSwitch: Row[] = [
  ['settings.themeSetting', 'themeSetting'],
  ['settings.language', 'languageSettings'],
  ['settings.account_setting', 'accountSetting'],
];
const belowSwitch: Row[] = [
  ['settings.about', 'aboutUs'],
  ['settings.privacy', 'privacy'],
  ['settings.copyright', 'copyright'],
  ['settings.patientAgreement', 'patientAgreement'],
  ['settings.disclaimer', 'disclaimer'],
];

export default function Setting() {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  // The store is taken without subscribing to it: the whole state is needed only at the moment of
  // the press, and selecting it would render the page again after every change.
  const { getState } = useStore<RootState>();
  const themeSetting = useSelector((state: RootState) => state.storage.currentThemeSetting);
  const isVisitor = useSelector((state: RootState) => state.auth.isVisitor);
  // Stored the other way round from what the switch shows. With blockPusher true the switch is
  // off, and a flip dispatches false; with false or undefined it is on, and a flip dispatches
  // true.
  const blockPusher = useSelector((state: RootState) => state.users.blockPusher);
  // A stored setting that matches no entry gives undefined, and the row then simply has no value.
  const chosenTheme = THEME_MODE_SETTING.find(({ Type }) => Type === themeSetting)?.DisplayText[language];

  const leave = () => void dispatch(logout());
  const askToLeave = async () => {
    // A failed search counts as nothing to lose, so that an error in it can't keep anyone from
    // logging out.
    const lost = await unsentThings(getState()).catch(() => []);
    if (!lost.length) return leave();
    // From here on only the right button logs out. Each thing that would be lost takes a line of
    // its own in the message.
    ShowConfirmDialog.show({
      title: strings('settings.logout_loses'),
      message: lost.join('\n'),
      buttonRightName: strings('control.logout'),
      onRightPress: leave,
    });
    return undefined;
  };

  // Both groups are drawn by this function. Only the theme row gets a value, the name of the
  // chosen theme in the current language.
  const row = ([title, route]: Row) => (
    <EachNav key={route} showArrow route={route} value={route === 'themeSetting' ? chosenTheme : undefined}>
      {strings(title)}
    </EachNav>
  );
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('control.setting')} />
      <ScrollView contentContainerStyle={styles.content}>
        {aboveSwitch.map(row)}
        <View style={styles.pushRow}>
          <View style={styles.push}>
            <Text style={styles.pushTitle}>{strings('settings.pushNotifications')}</Text>
            <ThemeSwitch
              testID="push_switch"
              accessibilityLabel={strings('settings.pushNotifications')}
              value={!blockPusher}
              onValueChange={() => void dispatch(setBlockPusher(!blockPusher))}
            />
          </View>
        </View>
        {belowSwitch.map(row)}
        {!isVisitor && (
          <PressableOpacity testID="me_logout" style={styles.logout} onPress={() => void askToLeave()}>
            <Text style={styles.logoutText}>{strings('control.logout')}</Text>
          </PressableOpacity>
        )}
      </ScrollView>
    </View>
  );
}

/**
 * Values that begin with '$' are names for createStyles to resolve, not literal colours or sizes.
 * The bottom inset is read once, when the module loads.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { paddingTop: '$grid', paddingBottom: 24 + getSafeAreaInset().bottom },
  pushRow: { paddingLeft: 16, backgroundColor: '$backgroundThirdColor' },
  push: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingVertical: 8,
    paddingRight: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  pushTitle: { flex: 1, marginRight: 12, fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  logout: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 52,
    marginTop: 16,
    backgroundColor: '$backgroundThirdColor',
  },
  logoutText: { fontSize: 16, lineHeight: 22, color: '$dangerFont' },
});
