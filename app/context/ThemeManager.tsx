import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
  useSyncExternalStore,
} from 'react';
import { Appearance, StatusBar } from 'react-native';
import { useSelector } from 'react-redux';
import { colourGround, dressPhone } from '../platform/ground';
import { analytics } from '../services/analytics';
import { THEME_MODE, THEME_SETTING_ENUMS, type ThemeMode, type ThemeSetting } from '../services/constants/theme';
import { session } from '../services/session';
import type { RootState } from '../state/rootReducer';
import { buildStyles } from '../theme/styleSheet';
import { themeValues } from '../theme/themeValues';
import { createListeners } from '../utils/listeners';

const initialAppearance: ThemeMode = Appearance.getColorScheme() === 'dark' ? THEME_MODE.DARK : THEME_MODE.LIGHT;

export const isDark = initialAppearance === THEME_MODE.DARK;

export const modeMap: Record<ThemeSetting, ThemeMode> = {
  [THEME_SETTING_ENUMS.On]: THEME_MODE.DARK,
  [THEME_SETTING_ENUMS.Off]: THEME_MODE.LIGHT,
  [THEME_SETTING_ENUMS.Automatic]: initialAppearance,
};

/** Whether a mode is the dark one. Without a mode, the phone's appearance when the application started counts. */
export const checkIsDark = (mode?: string | null) => (mode ? mode === THEME_MODE.DARK : isDark);

export const ThemeContext = createContext<ThemeMode | null>(null);
export const { Provider, Consumer } = ThemeContext;
/** The shown mode. */
export const useTheme = () => useContext(ThemeContext) ?? initialAppearance;

/** What `withConsumerComponent` adds. */
export interface Themed {
  theme: ThemeMode;
}

/**
 * Gives a component the shown mode as `theme`, whatever its owner passes. It is then drawn again when the mode changes.
 * Lay `memo` around the result, so that it also stands before the wrapper.
 */
export function withConsumerComponent<Props extends object>(Component: (props: Props & Themed) => ReactNode) {
  return function WithTheme(props: Props) {
    return <Component {...props} theme={useTheme()} />;
  };
}

type ModeListener = (mode: ThemeMode, force?: string) => void;
const modeChanges = createListeners<Parameters<ModeListener>>();
/**
 * Asks the manager for another mode; `force` holds the setting that the member chose, and is empty when the phone
 * changed.
 */
export const emitCurrentModeChanged: ModeListener = modeChanges.tell;

const shownModes = createListeners();
const shownMode = () => session.appTheme;
/** The shown mode for what stands outside the manager. */
export const useShownMode = () => useSyncExternalStore(shownModes.follow, shownMode, shownMode);

const show = (mode: ThemeMode) => {
  buildStyles(themeValues[mode]);
  session.appTheme = mode;
  StatusBar.setBarStyle(mode === THEME_MODE.DARK ? 'light-content' : 'dark-content');
  colourGround(themeValues[mode].$whiteAndDark);
};

export function ThemeManager({ children }: { children: ReactNode }) {
  const setting = useSelector((state: RootState) => state.storage.currentThemeSetting);
  const [mode, setMode] = useState(() => modeMap[setting]);

  // Styles are read while the screens below render, so the variables must be in place before that.
  if (session.appTheme !== mode) show(mode);

  useEffect(() => dressPhone(mode, setting === THEME_SETTING_ENUMS.Automatic), [mode, setting]);

  useEffect(() => {
    const { userName } = session.user;
    if (!userName) return;
    analytics.onEventWithAttributes('tap_theme_mode_open_app', { UserName: `${userName}_${mode}`, Theme: mode });
  }, [mode, setting]);

  const apply = useEffectEvent<ModeListener>((next, force) => {
    if (next === mode || (!force && setting !== THEME_SETTING_ENUMS.Automatic)) return;
    show(next);
    setMode(next);
    shownModes.tell();
  });

  useEffect(() => {
    const leave = modeChanges.follow((next, force) => apply(next, force));
    const appearance = Appearance.addChangeListener(({ colorScheme }) =>
      emitCurrentModeChanged(colorScheme === 'dark' ? THEME_MODE.DARK : THEME_MODE.LIGHT),
    );
    return () => {
      leave();
      appearance.remove();
    };
  }, []);

  return <ThemeContext.Provider value={mode}>{children}</ThemeContext.Provider>;
}
